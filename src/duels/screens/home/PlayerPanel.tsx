/*
 * Shows the player's character on a gradient, with the rating and a chip for changing the
 * character beside it, and the online switch below. Values come in as props and presses go
 * straight back out through the callbacks, so nothing is decided here. The chip and the switch are
 * there for visitors too, which leaves it to the caller to ask for a login.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { OnDark, useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { GradientBackground } from '@/widgets/GradientBackground';
import { useIsLow } from '@/widgets/page/useIsLow';
import { Tappable } from '@/widgets/Tappable';
import type { ChallengeAvatar } from '../../services/characters';
import { CustomSwitch } from './CustomSwitch';

type Props = {
  userAvatar: ChallengeAvatar;
  /**
   * Governs the rating chip alone; the rest of the panel looks the same for visitors.
   */
  isSignedIn: boolean;
  rating: number;
  /**
   * May be null, and is handed to the rating chip that way.
   */
  ratingBadge: RatingBadge | null;
  /**
   * What the switch shows. It keeps no copy, so a change that does not take effect leaves the
   * thumb where it was.
   */
  isSwitchOn: boolean;
  toggleSwitchOn: (isOn: boolean) => void;
  /** Where another character is chosen. */
  openCharacters: () => void;
};

/** The player's character and rating, and whether others may ask for a duel. */
export function PlayerPanel(props: Props) {
  // useIsLow is called further down, inside the style array. It stands first in its condition and
  // so runs at each render; putting another test before it would break React's rule that hooks run
  // in the same order.
  const { userAvatar, isSignedIn, rating, ratingBadge, isSwitchOn, toggleSwitchOn } = props;
  const colors = useColors();
  const styles = panelStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Used twice, as the visible title and as the switch's label, so that assistive technology names
  // it with the words on the screen.
  const online = translationFn(textKeys.appearOnline);
  return (
    <View style={styles.panel}>
      <GradientBackground
        colors={[colors.shadesNonAdaptableDarkPinkColor, colors.nonAdaptiveAmethystPurple]}
        borderRadius={22}
        style={[styles.hero, useIsLow() && styles.lowHero]}
      >
        <FaintCircles />
        <View style={styles.facts}>
          {isSignedIn ? (
            <OnDark>
              <VNRRatingChip rating={rating} vnrBadge={ratingBadge} navigation={navigation} />
            </OnDark>
          ) : null}
          <Tappable testID="duelHome.character" onPress={props.openCharacters} style={styles.chip}>
            <AppText style={styles.chipText}>{translationFn(textKeys.changeAvatar)}</AppText>
          </Tappable>
        </View>
        <Picture source={{ uri: userAvatar.url }} resizeMode="contain" style={styles.character} />
      </GradientBackground>
      <View style={styles.switchRow}>
        <View style={styles.words}>
          <AppText style={textStyles(colors).subHeadlineBold}>{online}</AppText>
          <AppText style={[textStyles(colors).captionMedium, textStyles(colors).labelsSecondary]}>
            {translationFn(textKeys.switchToOnlineModeToPauseNewChallengeRequests)}
          </AppText>
        </View>
        <CustomSwitch
          testID="duelHome.online"
          label={online}
          value={isSwitchOn}
          onChange={toggleSwitchOn}
        />
      </View>
    </View>
  );
}

/**
 * `facts` stretches to the height of the hero, and the chip's automatic top margin pushes it to
 * the bottom, with or without a rating above it. On low screens `lowHero` comes later in the style
 * array and replaces just the height, 168 by 132; the character follows because its height is
 * 100%. The chip's radius of 22 is half its minimum height of 44, which gives round ends.
 */
const panelStyles = stylesFor((colors) =>
  StyleSheet.create({
    panel: { gap: 12 },
    hero: { height: 168, flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 16 },
    lowHero: { height: 132 },
    facts: { flexGrow: 1, alignSelf: 'stretch', alignItems: 'flex-start', paddingVertical: 14 },
    chip: {
      marginTop: 'auto',
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderRadius: 22,
      backgroundColor: colors.nonAdaptableLightText,
    },
    chipText: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableDarkText },
    // On a narrow phone it gives way to the words.
    character: { flexShrink: 1, width: 168, height: '100%' },
    switchRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 16,
      borderRadius: 18,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    words: { flex: 1, gap: 3 },
  }),
);
