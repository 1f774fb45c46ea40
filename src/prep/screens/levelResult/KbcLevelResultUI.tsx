/*
 * Shows how a level ended: the words for winning or losing, the amount, and a button to go on. The
 * amount grows into place while the button fades in. The close button and the main button both
 * call onGoOn, so the caller has one way out to handle. What is shown follows from the props
 * alone.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Celebration } from '@/widgets/Celebration';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';
import { CloseButton } from '../CloseButton';
import { PlayMoneyNote } from '../PlayMoneyNote';

type Props = {
  isWon: boolean;
  /**
   * Already formatted for display: it is put into the texts as it stands.
   */
  amount: string;
  /** Of the rung that comes next, if there is one. */
  nextAmount?: string;
  /**
   * Adds the celebration. It is not tied to isWon here, so the caller must set it only where it
   * fits.
   */
  isMilestone: boolean;
  onGoOn: () => void;
};

export function KbcLevelResultUI({ isWon, amount, nextAmount, isMilestone, onGoOn }: Props) {
  const colors = useColors();
  const styles = levelResultStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { top, bottom } = useInsets();
  const growth = useGrowth(500);
  // Maps the growth from 0 to 1 onto a scale from 0.2 to 1, so halfway the amount is at 0.6 of its
  // size. It starts small but never at nothing.
  const scale = growth.interpolate({ inputRange: [0, 1], outputRange: [0.2, 1] });
  const opacity = useGrowth(500, undefined, 500);
  const words = translationFn(isWon ? textKeys.won : textKeys.YouWouldHaveMade);
  const next = nextAmount
    ? formatString(translationFn(textKeys.nextRoundPlaceholder), { amount: nextAmount })
    : undefined;
  // After a win without a next amount the title is undefined and the button is left out, so the
  // close button is the way on. After a loss the title is the one for trying again, whatever
  // nextAmount holds.
  const title = isWon ? next : translationFn(textKeys.tryAgain);
  // The words and the amount are separate texts on screen, and are joined here to be heard as one
  // message.
  useAnnouncement(`${words} ${amount}`);
  // The insets are added to the screen's own padding. With a top inset of 47 and a bottom one of
  // 34, the padding is 55 and 46.
  return (
    <View style={[styles.screen, { paddingTop: 8 + top, paddingBottom: 12 + bottom }]}>
      <CloseButton onPress={onGoOn} />
      <View testID={isWon ? 'show.won' : 'show.lost'} style={styles.content}>
        <AppText role="heading" style={[styles.words, isWon && styles.capitals]}>
          {words}
        </AppText>
        <Animated.View style={{ transform: [{ scale }] }}>
          <AppText testID="show.amount" style={styles.amount}>
            {amount}
          </AppText>
        </Animated.View>
        {title ? (
          <Animated.View style={[styles.next, { opacity }]}>
            <PrimaryButton
              testID="show.next"
              title={title}
              color={colors.shadesNonAdaptablePumpkinOrange}
              onPress={onGoOn}
            />
          </Animated.View>
        ) : null}
      </View>
      <PlayMoneyNote />
      {isMilestone ? <Celebration /> : null}
    </View>
  );
}

/**
 * Built from the theme's colours, so the component has to pass the current ones in at each render.
 */
const levelResultStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, paddingHorizontal: 16, backgroundColor: colors.shadesNonAdaptableDeepNavy },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
    words: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 35,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
      textShadowColor: '#000000',
      textShadowRadius: 6,
    },
    capitals: { textTransform: 'uppercase' },
    amount: { fontFamily: 'Urbanist-ExtraBold', fontSize: 45, textAlign: 'center', color: 'gold' },
    next: { width: '100%', maxWidth: 440, marginTop: 28 },
  }),
);
