/*
 * Chooses what the card says from the phase of the play. While reading or open it shows the
 * question, with the seconds added once the clock runs. After that it shows a verdict, from which
 * the player can try again, reveal the order or send an unsent answer again. The parts subscribe
 * to the play themselves and call its methods directly, so no result passes back through props.
 */
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useTroubleText } from '@/widgets/useTroubleText';
import { getLetter, getRightPicks, type FffQuestion } from '../../../rules/fingerQuestion';
import { TRIES, type Finger } from '../../../services/finger/fingerPlay';
import { CardNews, CardQuestion } from './CardTexts';

type Props = { question: FffQuestion; finger: Finger };

/** The question, and after an answer whether it was right. */
export function FingerCard({ question, finger }: Props) {
  // Selects the phase alone, so the card depends on no other change in the play.
  const phase = useSlice(finger.play, (play) => play.phase);
  if (phase === 'wrong') return <Wrong question={question} finger={finger} />;
  // Whatever is not wrong, reading or open counts as right, including unsent and over. A new phase
  // added to the play would therefore show as a right answer unless it is handled above this line.
  if (phase !== 'reading' && phase !== 'open') return <Right finger={finger} />;
  return (
    <>
      {phase === 'open' ? <Seconds finger={finger} /> : null}
      <CardQuestion text={question.questionString} />
    </>
  );
}

/** Reads the seconds itself, so that they redraw nothing else. */
function Seconds({ finger }: Pick<Props, 'finger'>) {
  const seconds = useSlice(finger.seconds, (count) => count);
  return (
    <View role="timer" testID="finger.seconds" style={styles.pill}>
      <AppText style={styles.seconds}>{`${seconds}s`}</AppText>
    </View>
  );
}

function TimeTaken({ finger }: Pick<Props, 'finger'>) {
  const { translationFn } = useCustomTranslation();
  const timeTaken = useSlice(finger.play, (play) => play.timeTaken);
  // Only undefined hides the line. A time of 0 is still an answer, and is shown.
  return timeTaken === undefined ? null : (
    <CardNews
      text={`${translationFn(textKeys.time)}: ${formatString(translationFn(textKeys.seconds), { count: timeTaken })}`}
    />
  );
}

/**
 * The verdict stays on screen while the answer is unsent: the player was right, and only the
 * sending has to be repeated. The tick is left out then, which makes room for the trouble text and
 * its button. When the phase changes, the same component swaps these parts.
 */
function Right({ finger }: Pick<Props, 'finger'>) {
  const { translationFn } = useCustomTranslation();
  const words = translationFn(textKeys.tfCorrectAnswer);
  const phase = useSlice(finger.play, (play) => play.phase);
  useAnnouncement(words);
  return (
    <>
      {phase === 'unsent' ? null : (
        <LottieView source={animations.successTick} style={styles.sign} />
      )}
      <CardNews look="good" text={words} />
      <TimeTaken finger={finger} />
      {phase === 'unsent' ? <Unsent finger={finger} /> : null}
    </>
  );
}

function Unsent({ finger }: Pick<Props, 'finger'>) {
  const { translationFn } = useCustomTranslation();
  const trouble = useTroubleText();
  // Spoken as well as shown, because the text can appear after the verdict has already been
  // announced.
  useAnnouncement(trouble);
  return (
    <>
      <CardNews text={trouble} />
      <PrimaryButton
        testID="finger.sendAgain"
        size="small"
        title={translationFn(textKeys.tryAgain)}
        onPress={finger.sendAgain}
        style={styles.button}
      />
    </>
  );
}

/**
 * Covers a wrong order and a clock that ran out. Trying again is offered in either case, even
 * after the solution is shown. Once revealed, the solution takes the place of the verdict and the
 * time, and the reveal button goes away.
 */
function Wrong({ question, finger }: Props) {
  const { translationFn } = useCustomTranslation();
  const { timeTaken, tries, isRevealed } = useSlice(finger.play, (play) => play);
  // No time taken means that no answer came before the end, so the words are those for time being
  // up.
  const isLate = timeTaken === undefined;
  const words = translationFn(isLate ? textKeys.timesUp : textKeys.tfWrongAnswer);
  useAnnouncement(words);
  // The reveal button is disabled until the tries reach TRIES. Until then its title carries the
  // count, so after one try it ends in 1 / TRIES and the word for attempts. From the last needed
  // try on, the count is dropped.
  const hasTried = tries >= TRIES;
  const count = ` (${tries} / ${TRIES} ${translationFn(textKeys.attempts)})`;
  return (
    <>
      {isRevealed ? (
        <Solution question={question} />
      ) : (
        <>
          <View style={styles.verdict}>
            <LottieView source={animations.wrong} style={styles.smallSign} />
            <CardNews look="bad" text={words} />
          </View>
          <TimeTaken finger={finger} />
        </>
      )}
      <PrimaryButton
        testID="finger.tryAgain"
        size="small"
        title={translationFn(textKeys.reattempt)}
        onPress={finger.tryAgain}
        style={styles.button}
      />
      {isRevealed ? null : (
        <PrimaryButton
          testID="finger.reveal"
          size="small"
          look="outlined"
          color="#FFFFFF"
          disabled={!hasTried}
          title={`${translationFn(textKeys.revealAns)}${hasTried ? '' : count}`}
          onPress={finger.reveal}
          titleStyle={styles.revealText}
          style={styles.button}
        />
      )}
    </>
  );
}

function Solution({ question }: Pick<Props, 'question'>) {
  const { translationFn } = useCustomTranslation();
  // getRightPicks gives places of options in the right order, and each is turned into the letter
  // that the player sees on the slots.
  const letters = getRightPicks(question).map(getLetter);
  const words = `${translationFn(textKeys.correctAnswer)}:`;
  // Joined with commas so that the letters are read one by one, in order. It is announced when
  // this part mounts, which is when the solution is revealed.
  useAnnouncement(`${words} ${letters.join(', ')}`);
  return (
    <>
      <CardNews look="good" text={words} />
      <View testID="finger.solution" style={styles.solution}>
        {letters.map((letter) => (
          <AppText key={letter} style={styles.letter}>
            {letter}
          </AppText>
        ))}
      </View>
    </>
  );
}

/**
 * The two signs differ in size because the small one shares its row with the verdict, while the
 * large one stands alone.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 72,
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 20,
    backgroundColor: '#FFD54A',
  },
  seconds: { fontFamily: 'Urbanist-ExtraBold', fontSize: 18, color: '#131F24' },
  sign: { width: 72, height: 72 },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  smallSign: { width: 48, height: 48 },
  button: { alignSelf: 'center', minWidth: 240, paddingHorizontal: 16 },
  revealText: { color: '#D5DAEA' },
  solution: { flexDirection: 'row', gap: 10 },
  letter: {
    width: 44,
    paddingVertical: 8,
    borderRadius: 10,
    fontFamily: 'Urbanist-ExtraBold',
    fontSize: 20,
    textAlign: 'center',
    color: '#0B2B16',
    backgroundColor: '#5BE584',
  },
});
