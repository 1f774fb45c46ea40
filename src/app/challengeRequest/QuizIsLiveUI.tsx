/*
 * Announces a prize quiz that is starting, with its banner, title and prize pool, above the shared
 * foot to join or close. The quiz comes from the offer in the popup, and both presses go back
 * there. The pool is a single number, so a rule about the quiz decides in which currency it is
 * shown.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { CallFoot } from './CallFoot';
import type { LiveQuiz } from './popupState';

/**
 * The callbacks are handed on to the foot unchanged; this card neither closes itself nor opens the
 * quiz.
 */
type Props = { quiz: LiveQuiz; onJoin: () => void; onClose: () => void };

/**
 * The same picture for all quizzes, bundled with the app, so the card does not wait for a
 * download.
 */
const banner = require('@/assets/images/home/bg_prized_quiz_card.webp');
const prize = require('@/assets/images/general/ic_prize.png');

export function QuizIsLiveUI({ quiz, onJoin, onClose }: Props) {
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A missing pool counts as 0, and then the whole prize row is left out instead of showing a
  // zero.
  const { mcqOverallPrizePoolInInr: pool = 0 } = quiz;
  // Despite the name of the field, the pool may be in Zelks. A pool of 500 is passed on as cash 0
  // and zelks 500 if so, and as cash 500 and zelks 0 otherwise, so one of the two is always 0.
  const isInZelks = isPaidInZelks(quiz);
  return (
    <>
      <View style={styles.row}>
        <Icon name="quiz" color={colors.shadesPurple} />
        <AppText style={text.subHeadlineBold}>{translationFn(textKeys.prizedQuiz)}</AppText>
      </View>
      <View style={styles.row}>
        <Picture source={banner} style={styles.banner} />
        <View style={styles.about}>
          <AppText style={[text.bodySemiBold, { color: colors.labelsGreen }]}>
            {translationFn(textKeys.isStartingNow)}
          </AppText>
          <AppText numberOfLines={2} style={text.subHeadlineBold}>
            {quiz.mcqTitle}
          </AppText>
          {pool > 0 ? (
            <View style={styles.row}>
              <Picture source={prize} style={styles.prize} />
              <PrizeAmount
                cash={isInZelks ? 0 : pool}
                zelks={isInZelks ? pool : 0}
                style={text.headlineBold}
              />
            </View>
          ) : null}
        </View>
      </View>
      <CallFoot title={textKeys.joinNow} onJoin={onJoin} onClose={onClose} />
    </>
  );
}

/**
 * The row style serves three times: for the heading, for the banner with its text, and for the
 * prize. The text column takes the width beside the banner, so a long title wraps there and is cut
 * after two lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  banner: { width: 100, height: 100, borderRadius: 12 },
  about: { flex: 1, gap: 6 },
  prize: { width: 24, height: 24 },
});
