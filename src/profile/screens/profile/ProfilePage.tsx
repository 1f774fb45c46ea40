/*
 * Draws the frame that player and visitor share: a bar with the settings button, the picture and
 * name, and then the children. Without a user there is no rating chip and no camera button, the
 * photo gets no address and the name becomes a translated word. Presses go to the callbacks, so
 * the frame knows neither sheets nor routes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { navigation } from '@/core/navigation/navigation';
import type { UserInfo } from '@/core/services/appState';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { useVNRManager } from '@/quiz/services/vnrManager';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PagePart, PageParts } from '@/widgets/page/PageParts';

type Props = {
  user?: UserInfo;
  onPhotoPress: () => void;
  onSettingsPress: () => void;
  children: ReactNode;
};

/** The frame of the profile: the player's picture and name, and below them the rest. */
export function ProfilePage({ user, onPhotoPress, onSettingsPress, children }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // Called for a visitor too, because hooks may not be called conditionally; the rating is used
  // just when there is a user.
  const { vnrRating, getBadgeForRating } = useVNRManager();
  // The empty View holds the left end of the bar for a visitor: with space-between a lone settings
  // button would move to the left. The name uses || and not ??, so an empty name falls back as
  // well.
  return (
    <PageParts testID="profile" contentContainerStyle={styles.page}>
      <PagePart>
        <View style={styles.bar}>
          {user ? (
            <VNRRatingChip
              navigation={navigation}
              rating={vnrRating}
              vnrBadge={getBadgeForRating(vnrRating)}
            />
          ) : (
            <View />
          )}
          <ImageButton
            testID="home.settings"
            label={translationFn(textKeys.settings)}
            imageSource={<Icon name="settings" />}
            iconSizePercent={60}
            backgroundColor={colors.fillTertiary}
            tintColor={colors.iconsPrimary}
            onPress={onSettingsPress}
          />
        </View>
        <View style={styles.head}>
          <View>
            <Photo uri={user?.profilePhoto?.imageUrl} />
            {user ? (
              <ImageButton
                testID="profile.photo"
                label={translationFn(textKeys.uploadProfilePhoto)}
                imageSource={<Icon name="photoCamera" />}
                buttonSize={36}
                borderRadius={18}
                iconSizePercent={55}
                backgroundColor={colors.labelsPrimary}
                tintColor={colors.backgroundPrimary}
                onPress={onPhotoPress}
                style={styles.camera}
              />
            ) : null}
          </View>
          <AppText
            testID="profile.name"
            role="heading"
            style={[textStyles(colors).largeHeadlineExtraBold, styles.name]}
          >
            {user?.name || translationFn(textKeys.user)}
          </AppText>
        </View>
      </PagePart>
      {children}
    </PageParts>
  );
}

/**
 * Two circles of the same size: the first is taken out of the layout and set 5 down and 5 to the
 * right. As it comes first, the picture is drawn over it and leaves just a crescent as shadow.
 */
function Photo({ uri }: { uri?: string }) {
  const { labelsPrimary, backgroundSecondary } = useColors();
  return (
    <View>
      <View style={[styles.photo, styles.shadow, { backgroundColor: labelsPrimary }]} />
      <Picture
        source={{ uri }}
        fallback={generalImages.imgUser}
        // Opaque: else the shadow shows through a transparent picture.
        style={[styles.photo, { borderColor: labelsPrimary, backgroundColor: backgroundSecondary }]}
      />
    </View>
  );
}

/**
 * As the page has no side padding, blocks bring their own, like the 16 of the bar. The camera
 * button is 36 wide and sits at right -10 and bottom -6 of the 100 wide photo, so it spans 74 to
 * 110 across and 70 to 106 down and juts over the edge.
 */
const styles = StyleSheet.create({
  // The achievements are scrolled from edge to edge.
  page: { paddingHorizontal: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  head: { alignItems: 'center', gap: 16, paddingBottom: 24 },
  photo: { width: 100, height: 100, borderRadius: 50, borderWidth: 2 },
  shadow: { position: 'absolute', top: 5, left: 5 },
  camera: { position: 'absolute', right: -10, bottom: -6 },
  name: {
    maxWidth: '80%',
    textAlign: 'center',
    textTransform: 'uppercase',
    fontStyle: 'italic',
  },
});
