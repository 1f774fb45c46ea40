/*
 * Draws the round button at the start of the top bar and decides where a press leads. Two
 * questions are answered apart: the pass and its renewal choose the picture, while the hint, if
 * there is one, takes over the label and the action. The button only reports an action through
 * `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { serverClock } from '@/core/kit/serverClock';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { isDueForRenewal } from '@/pass/rules/membership';
import { usePassManager } from '@/pass/services/passManager';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { GradientText } from '@/widgets/GradientText';
import { Logo } from '@/widgets/Logo';
import { Tappable } from '@/widgets/Tappable';
import { HintRing } from './HintRing';
import type { TopBarAction } from './useTopBarPress';

type Props = {
  onPress: (action: TopBarAction) => void;
  /**
   * Goes before the pass in both label and action; the ring also needs `isHintBehindLogo`.
   */
  hasHintOfTheDay: boolean;
  /** The hint has been introduced on the page. */
  isHintBehindLogo: boolean;
};

/** The product's mark, a member's crown in its place; leads to the hint of the day, else to the pass. */
export function LogoButton({ onPress, hasHintOfTheDay, isHintBehindLogo }: Props) {
  const colors = useColors();
  const styles = logoStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { hasUserPurchasedPass, passPurchasedInfo } = usePassManager();
  // Worked out while drawing, against the server clock. No timer runs here, so a pass that falls
  // due shows it with the next render.
  const isDue = isDueForRenewal(passPurchasedInfo, serverClock.now());
  // Used only without a hint. A pass that is not due gives 'pass_purchase'; no pass, or one that
  // is due, gives 'pass_detail'. A due pass keeps the crown and gains the renewal label.
  const pass = hasUserPurchasedPass && !isDue ? 'pass_purchase' : 'pass_detail';
  return (
    <Tappable
      testID="home.logo"
      label={translationFn(hasHintOfTheDay ? textKeys.hintOfTheDay : textKeys.proPass)}
      hitSlop={8}
      onPress={() => onPress(hasHintOfTheDay ? 'hint_of_day' : pass)}
      style={styles.place}
    >
      {hasHintOfTheDay && isHintBehindLogo ? <HintRing /> : null}
      {hasUserPurchasedPass ? (
        <View style={[styles.badge, styles.passBadge]}>
          <Picture source={generalImages.icPass} style={styles.pass} />
        </View>
      ) : (
        <View style={[styles.badge, styles.logoBadge]}>
          <Logo size={26} color={colors.logoPrimary} />
        </View>
      )}
      {hasUserPurchasedPass && isDue ? (
        <GradientText
          text={translationFn(textKeys.renew)}
          fontFamily="Urbanist-Bold"
          fontSize={10}
          colors={[colors.labelsPrimary, colors.shadesRed]}
          style={styles.renew}
        />
      ) : null}
    </Tappable>
  );
}

/**
 * The renewal label is wider than the badge and centred on it: -10 + 56 / 2 = 18, half of 36. It
 * ends at 26 + 16 = 42, which is 6 below the badge and within the bar's lower padding of 8. Move
 * these numbers together.
 */
const logoStyles = stylesFor((colors) =>
  StyleSheet.create({
    place: { width: 36, height: 36 },
    badge: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
    },
    logoBadge: { backgroundColor: colors.logoSecondary },
    passBadge: { backgroundColor: colors.shadesDarkCoffee },
    pass: { width: 26, height: 26 },
    // Over the foot of the badge: below it, the tall letters of Hindi would leave the bar.
    renew: {
      position: 'absolute',
      top: 26,
      left: -10,
      width: 56,
      height: 16,
      justifyContent: 'center',
      borderRadius: 8,
      backgroundColor: colors.backgroundPrimary,
    },
  }),
);
