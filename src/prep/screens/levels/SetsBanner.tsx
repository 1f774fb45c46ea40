/*
 * Draws a banner with two separate press targets: the picture, which leads to buying, and a small
 * close button in its corner. It holds no state, so closing only calls `onBannerClose`, and the
 * banner goes once the parent stops rendering it. `hasWords` changes both the shape of the banner
 * and whether a text is laid over the picture.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  /**
   * It covers its box and is cut where the proportions differ, so a picture that bears words
   * should be about twice as wide as high.
   */
  picture: ImageSourcePropType;
  /** The picture bears its own words: it is shown whole, without ours. */
  hasWords?: boolean;
  onBuyPress: () => void;
  onBannerClose: () => void;
};

/** Tells that more levels can be bought. */
export function SetsBanner({ picture, hasWords, onBuyPress, onBannerClose }: Props) {
  const colors = useColors();
  const styles = bannerStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The close button lies beside the large Tappable and not inside of it, so a press on it does
  // not count as a press on the banner. The label of the large one stays even if no text is drawn,
  // so a screen reader can still name it.
  return (
    <View style={styles.banner}>
      <Tappable
        testID="show.banner"
        label={translationFn(textKeys.unlockMoreSets)}
        onPress={onBuyPress}
        style={[styles.ground, hasWords ? styles.whole : styles.low]}
      >
        <Picture source={picture} resizeMode="cover" style={styles.picture} />
        {hasWords ? null : (
          <AppText style={[textStyles(colors).headlineBold, styles.text]}>
            {translationFn(textKeys.unlockMoreSets)}
          </AppText>
        )}
      </Tappable>
      <ImageButton
        testID="show.banner.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        buttonSize={32}
        tintColor={colors.nonAdaptableLightText}
        backgroundColor={colors.nonAdaptableBackdrop}
        onPress={onBannerClose}
        style={styles.close}
      />
    </View>
  );
}

/**
 * `whole` follows the width: on a page 400 wide the banner is 360 by 180, and at its widest 480 by
 * 240. `low` stays at 96. `ground` needs its hidden overflow, as the absolutely placed picture
 * would otherwise stick out of the round corners.
 */
const bannerStyles = stylesFor((colors) =>
  StyleSheet.create({
    banner: { width: '90%', maxWidth: 480, alignSelf: 'center', marginVertical: 8 },
    low: { height: 96 },
    whole: { aspectRatio: 2 },
    ground: { justifyContent: 'center', borderRadius: 18, overflow: 'hidden' },
    picture: { position: 'absolute', width: '100%', height: '100%' },
    text: { maxWidth: '60%', paddingStart: 18, color: colors.nonAdaptableLightText },
    close: { position: 'absolute', top: 6, right: 6 },
  }),
);
