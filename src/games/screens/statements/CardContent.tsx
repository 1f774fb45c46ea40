/*
 * Decides what the statement card shows: a lesson if there is one, otherwise the statement, the
 * completion or the verdict, according to the phase of play. CardContent keeps no state and hands
 * the work to one small component for each case. Lesson, Verdict and Completion announce the text
 * they write, while Statement leaves its text to SpokenText.
 */
import { Animated, Easing, StyleSheet } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { SpokenText } from '@/widgets/SpokenText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';
import type { GameQuestion } from '../../services/gameService';
import { isTrue } from '../../services/statements/statementQuiz';
import { SendAgain } from '../SendAgain';
import { FALSE_INK, INK, TRUE_INK } from './inks';
import type { TfQuizProps } from './TfQuizUI';

/**
 * StatementCard passes the side being taught; without a lesson it is undefined and the phase
 * decides.
 */
type Props = TfQuizProps & { lesson?: 'left' | 'right' };

export function CardContent({ lesson, play, question, quiz }: Props) {
  const { phase, side } = play;
  // Must come before the phases: a lesson is given while the phase is 'guessing', which would
  // otherwise show the statement.
  if (lesson) return <Lesson side={lesson} />;
  // The statement stays readable while its answer is being revealed.
  if (phase === 'guessing' || phase === 'revealing') return <Statement question={question} />;
  if (phase === 'completed') return <Completion />;
  // Whatever phase is not named above ends here, so a new one shows a verdict unless it gets its
  // own line. An answer is right when its side equals the truth of the statement: false for a
  // false statement is right, true for it is wrong. An unsent answer keeps its verdict and gets a
  // button to send it again.
  return (
    <>
      <Verdict isRight={side === isTrue(question)} />
      {phase === 'unsent' ? (
        <SendAgain testID="statements.sendAgain" onPress={quiz.sendAgain} />
      ) : null}
    </>
  );
}

function Lesson({ side }: { side: 'left' | 'right' }) {
  const { translationFn } = useCustomTranslation();
  // Left stands for false and right for true, in the same inks as the side buttons and the
  // verdict. When the lesson turns from one side to the other, this component stays mounted and
  // its text, arrow and colour change.
  const isLeft = side === 'left';
  const color = isLeft ? FALSE_INK : TRUE_INK;
  const text = translationFn(isLeft ? textKeys.tfSwipeLeftHint : textKeys.tfSwipeRightHint);
  useAnnouncement(text);
  return (
    <>
      <AppText testID="statements.lesson" style={[styles.large, { color }]}>
        {text}
      </AppText>
      <Icon name={isLeft ? 'arrowBack' : 'arrowForward'} size={56} color={color} />
    </>
  );
}

/** Of so many letters it is set a little smaller. */
const LONG = 80;

function Statement({ question }: { question: GameQuestion }) {
  const { translationFn } = useCustomTranslation();
  const { questionString, supportingMedias } = question;
  // The length is taken from the text actually shown, including the loading text that stands in
  // for a missing question. At 80 characters it is still set in 24; from 81 on it is set in 20.
  const text = questionString || translationFn(textKeys.loadingQuestion);
  // A statement without media yields undefined here, and then no picture is drawn and no space is
  // kept for one.
  const uri = supportingMedias?.[0]?.cfUrl;
  return (
    <>
      <SpokenText
        testID="statements.question"
        style={[styles.statement, text.length > LONG && styles.long]}
      >
        {text}
      </SpokenText>
      {uri ? <Picture source={{ uri }} resizeMode="cover" style={styles.picture} /> : null}
    </>
  );
}

function Verdict({ isRight }: { isRight: boolean }) {
  const { translationFn } = useCustomTranslation();
  // Text, animation, testID and ink all follow isRight and must be changed together.
  const text = translationFn(isRight ? textKeys.tfCorrectAnswer : textKeys.tfWrongAnswer);
  useAnnouncement(text);
  return (
    <>
      <LottieView
        source={isRight ? animations.successTick : animations.wrong}
        style={isRight ? styles.tick : styles.cross}
      />
      <AppText
        testID={isRight ? 'statements.right' : 'statements.wrong'}
        style={[styles.large, { color: isRight ? TRUE_INK : FALSE_INK }]}
      >
        {text}
      </AppText>
    </>
  );
}

/** The coins grow: all answers of the level were right. */
function Completion() {
  const { translationFn } = useCustomTranslation();
  // Like the coin in Win, the picture swells slightly past its full size before it settles.
  const scale = useGrowth(1_000, Easing.out(Easing.back(1.6)));
  const text = translationFn(textKeys.tfCoinWonMessage);
  useAnnouncement(text);
  return (
    <>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Picture
          source={practiceGamesImages.imgWonCoin}
          resizeMode="contain"
          style={styles.coins}
        />
      </Animated.View>
      <AppText testID="statements.completed" style={styles.completion}>
        {text}
      </AppText>
    </>
  );
}

/**
 * The statement's picture and the verdict's animations may shrink, so that on a low card they give
 * way to the text.
 */
const styles = StyleSheet.create({
  large: { fontFamily: 'Urbanist-Bold', fontSize: 28, textAlign: 'center' },
  statement: { fontFamily: 'Urbanist-SemiBold', fontSize: 24, color: INK, textAlign: 'center' },
  long: { fontSize: 20 },
  picture: { flexShrink: 1, width: 230, height: 170, borderRadius: 15 },
  tick: { flexShrink: 1, width: 220, height: 220 },
  cross: { flexShrink: 1, width: 220, height: 220 },
  coins: { width: 200, height: 150 },
  completion: { fontFamily: 'Urbanist-Bold', fontSize: 20, color: INK, textAlign: 'center' },
});
