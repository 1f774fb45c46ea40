/*
 * Draws the outcome of an answer: a trophy animation or a still picture, the words for it, the
 * amount, and a button to go on. The amounts arrive as finished strings, so what is decided here
 * is wording, picture and whether there is a button. Every way off the screen that it draws calls
 * the same callback.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { quizImages } from '@/assets/images/quiz';
import { animations } from '@/assets/lottie';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Celebration } from '@/widgets/Celebration';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';
import { CloseButton } from '../../CloseButton';
import { PlayMoneyNote } from '../PlayMoneyNote';

type Props = {
  isWon: boolean;
  amount: string;
  /** Of the rung that comes next, if there is one. */
  nextAmount?: string;
  /**
   * Brings the celebration. It is not checked against isWon here, so the caller must set it for
   * wins only.
   */
  isMilestone: boolean;
  onGoOn: () => void;
};

export function KbcLevelResultUI({ isWon, amount, nextAmount, isMilestone, onGoOn }: Props) {
  const colors = useColors();
  const styles = levelResultStyles(colors);
  const { translationFn } = useCustomTranslation();
  const growth = useGrowth(500);
  // Maps growth from 0 to 1 onto a scale from 0.2 to 1: at 0.5 the amount stands at 0.2 + 0.5 ×
  // 0.8 = 0.6 of its size. A transform does not change the layout, so the words and the button
  // stay put while it grows.
  const scale = growth.interpolate({ inputRange: [0, 1], outputRange: [0.2, 1] });
  const opacity = useGrowth(500, undefined, 500);
  const words = translationFn(isWon ? textKeys.won : textKeys.YouWouldHaveMade);
  // An empty amount counts as none, like undefined, so the button never names a round without its
  // prize.
  const next = nextAmount
    ? formatString(translationFn(textKeys.nextRoundPlaceholder), { amount: nextAmount })
    : undefined;
  // A loss has its button whatever nextAmount says. A win has one only if a rung follows; after
  // the last question the title is undefined, the button is left out, and the close button is what
  // remains to press.
  const title = isWon ? next : translationFn(textKeys.tryAgain);
  useAnnouncement(`${words} ${amount}`);
  return (
    <Page foot={<PlayMoneyNote />} style={styles.page}>
      <PageBody style={styles.body}>
        <CloseButton onPress={onGoOn} />
        <View testID={isWon ? 'show.won' : 'show.lost'} style={styles.content}>
          {isWon ? (
            <LottieView source={animations.trophy} frames={[21, 71]} style={styles.trophy} />
          ) : (
            <Picture source={quizImages.imgFace3} resizeMode="contain" style={styles.smiley} />
          )}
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
      </PageBody>
      {isMilestone ? <Celebration /> : null}
    </Page>
  );
}

/**
 * Both pictures may shrink, so on a low screen they give way before the words, the amount and the
 * button do.
 */
const levelResultStyles = stylesFor((colors) =>
  StyleSheet.create({
    page: { backgroundColor: colors.shadesNonAdaptableDeepNavy },
    body: { paddingHorizontal: 16 },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
    // It has room for its confetti all round.
    trophy: { flexShrink: 1, width: 240, height: 240, marginBottom: -16 },
    smiley: { flexShrink: 1, width: 150, height: 150, marginBottom: 12 },
    words: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 35,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
      textShadowColor: '#000000',
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 6,
    },
    capitals: { textTransform: 'uppercase' },
    amount: { fontFamily: 'Urbanist-ExtraBold', fontSize: 45, textAlign: 'center', color: 'gold' },
    next: { width: '100%', maxWidth: 440, marginTop: 28 },
  }),
);
