/*
 * Draws the question being played, with its answers and a single control in the foot. Everything
 * shown derives from the play state, the closing state and the reveal flag; no state is kept here.
 * The same control position serves for submitting, going on and ending, so its meaning changes
 * with the play state. Once the closing state leaves open, the clock stops, and the leaderboard's
 * opening time may take the button's place. Low screens get tighter spacing throughout.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { column, WIDEST } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { ColorStage, useColors } from '@/core/theme/useColors';
import { cardStyles } from '@/live/parts/play/cardStyles';
import { ImageOptionsGrid } from '@/live/parts/play/ImageOptionsGrid';
import { QuestionCard } from '@/live/parts/play/QuestionCard';
import { QuestionCountBoxes } from '@/live/parts/play/QuestionCountBoxes';
import { TextOptionsList } from '@/live/parts/play/TextOptionsList';
import { hasSeveralAnswers } from '@/live/rules/answering';
import { isCorrectResponse, type QuestionInPlay } from '@/live/rules/questionInPlay';
import { getSolutionText } from '@/live/rules/solution';
import { useSpokenVerdict } from '@/quiz/parts/useSpokenVerdict';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageFoot } from '@/widgets/page/PageFoot';
import { useIsLow } from '@/widgets/page/useIsLow';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { getControl, type PracticePlay } from '../../rules/practicePlay';
import type { Closing, PracticeRun } from '../../services/practiceRun';
import { formatOpening } from './formatOpening';
import { TimeBar } from './TimeBar';

type Props = {
  /**
   * Must hold at least one question, with the index inside the list; the current question is read
   * from it without a check.
   */
  play: PracticePlay;
  closing: Closing;
  /** When the leaderboard can be seen, where the player has to wait for it. */
  opensAt?: string;
  /** Right answers show as soon as the player has answered. */
  isRevealed: boolean;
  allottedSeconds: number;
  /**
   * Passed through to the time bar as it comes from the run, and not read in this component.
   */
  secondsLeft: PracticeRun['secondsLeft'];
  isMute: boolean;
  muteUnmuteBackgroundSound: () => void;
  selectOption: (optionId: string) => void;
  submitResponse: () => void;
  getNextQuestion: () => void;
  endQuiz: () => void;
  onLeave: () => void;
};

/** Answers lie on a ground of steel, not on that of live quizzes. */
const paint = stylesFor((colors) => ({
  ...colors,
  nonAdaptiveRoyalPurple: colors.shadesNonAdaptableDarkSlateBlue,
}));

export function PracticeQuizParticipationUI(props: Props) {
  const { questions, index } = props.play;
  const { question, times } = questions[index];
  const isShort = useIsLow();
  // Read outside the ColorStage below, so page and card use the outer colours. Only components
  // rendered inside the stage can receive the repainted ones.
  const colors = useColors();
  const styles = playStyles(colors);
  return (
    <ColorStage paint={paint}>
      <Page
        testID="practicePlay"
        foot={<AnswerFoot {...props} isShort={isShort} />}
        style={styles.page}
      >
        <FaintCircles />
        <PageBody style={[styles.body, isShort && styles.shortBody]}>
          <Header {...props} />
          <QuestionCountBoxes questionCount={questions.length} questionIndex={index} />
          <View style={cardStyles(colors).card}>
            <View style={cardStyles(colors).face}>
              <QuestionCard question={question} times={times} />
            </View>
          </View>
        </PageBody>
      </Page>
    </ColorStage>
  );
}

/**
 * Shortness is measured once by the page and passed down, so that body and foot agree on it.
 */
type AnswerFootProps = Props & { isShort: boolean };

/** All that can be pressed to answer, and the way on. */
function AnswerFoot({ isShort, ...props }: AnswerFootProps) {
  const { play, closing, isRevealed, selectOption } = props;
  const question = play.questions[play.index];
  const styles = playStyles(useColors());
  // A question reveals its answers once it is answered, or when the closing is final even if it
  // was left open. Without the reveal flag neither case shows them.
  return (
    <PageFoot isClear style={isShort && styles.shortFoot}>
      <View style={[styles.column, isShort && styles.shortColumn]}>
        <Control {...props} />
        <View style={{ height: getAnswersHeight(question, isShort) }}>
          <Answers
            question={question}
            isRevealed={isRevealed && (question.isAnswered || closing === 'final')}
            selectOption={selectOption}
          />
        </View>
      </View>
    </PageFoot>
  );
}

const GAP = 8;
/** In letters: an answer that takes more than two lines. */
const LONG = 80;

/** Answers keep their place from question to question; only long ones, or a fifth, need more. */
function getAnswersHeight({ options }: QuestionInPlay, isShort: boolean) {
  // Strictly more than 80 letters: an answer of exactly 80 still counts as short. One long answer
  // is enough to raise all rows.
  const hasLong = options.some(({ optionString }) => optionString.length > LONG);
  // The low row is used only if the screen is short and no answer is long; a long answer keeps 62
  // even on a short screen.
  const rowHeight = isShort && !hasLong ? 52 : 62;
  // The last row has no gap below it, hence the subtraction. Four answers at 62 give 4 × 70 − 8 =
  // 272, five give 342, and four on a short screen give 232. Two or three answers still reserve
  // the room of four.
  return Math.max(4, options.length) * (rowHeight + GAP) - GAP;
}

function Header(props: Props) {
  const { isMute, closing } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // Shared by both buttons so that they match in size and colour; each adds only its label, icon
  // and action.
  const button = {
    buttonSize: 38,
    borderRadius: 14,
    iconSizePercent: 60,
    tintColor: colors.nonAdaptableLightText,
    backgroundColor: colors.shadesNonAdaptableDarkSlateBlue,
  };
  // The mute button's label names what a press will do, while its icon shows the present state, so
  // the two are meant to differ.
  return (
    <View style={playStyles(colors).header}>
      <ImageButton
        {...button}
        testID="practicePlay.leave"
        label={translationFn(textKeys.goBack)}
        imageSource={<Icon name="arrowBack" />}
        onPress={props.onLeave}
      />
      <ImageButton
        {...button}
        testID="practicePlay.mute"
        label={translationFn(isMute ? textKeys.unmute : textKeys.mute)}
        imageSource={<Icon name={isMute ? 'volumeOff' : 'volumeUp'} />}
        onPress={props.muteUnmuteBackgroundSound}
      />
      <TimeBar
        secondsLeft={props.secondsLeft}
        allottedSeconds={props.allottedSeconds}
        isRunning={closing === 'open'}
      />
    </View>
  );
}

/** The one thing to press beside the answers, under a word on how to give them. */
function Control({ play, closing, opensAt, ...actions }: Props) {
  const colors = useColors();
  const styles = playStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A play that is over always offers the end, whatever the current question would call for.
  const control = play.over ? 'end' : getControl(play);
  const question = play.questions[play.index];
  // The word on choosing several goes away as soon as the question is answered.
  const isOfSeveral = hasSeveralAnswers(question) && !question.isAnswered;
  // Sending trouble comes before the advice on several answers. With neither, the value is false
  // and the text element stays empty, still holding the button in its place.
  const hint =
    closing === 'unheard'
      ? textKeys.tryingToSendAnswers
      : isOfSeveral && textKeys.selectMultipleOptionsText;
  // The same word picks the handler here, the button's title in textKeys and its testID. A new
  // kind of control needs an entry in both tables.
  const press = {
    next: actions.getNextQuestion,
    submit: actions.submitResponse,
    end: actions.endQuiz,
  }[control];
  // With an opening time, the text tells when and the button is gone. Otherwise the button is busy
  // in every closing state but open and refused, so after a refusal the player can press again.
  return (
    <View style={styles.control}>
      <AppText style={styles.hint}>
        {opensAt ? formatOpening(opensAt, translationFn) : hint && translationFn(hint)}
      </AppText>
      {opensAt ? null : (
        <PrimaryButton
          testID={`practicePlay.${control}`}
          size="small"
          title={translationFn(textKeys[control])}
          // The leaderboard follows.
          isBusy={closing !== 'open' && closing !== 'refused'}
          onPress={press}
          style={styles.button}
        />
      )}
    </View>
  );
}

type AnswersProps = {
  question: QuestionInPlay;
  isRevealed: boolean;
  selectOption: (optionId: string) => void;
};

function Answers(props: AnswersProps) {
  const { questionId, overallOptionTypes } = props.question.question;
  // Called before the choice between grid and list, so the verdict is spoken alike for both. It
  // receives undefined until the answers are revealed.
  useSpokenVerdict(getVerdict(props), getSolutionText(props.question));
  // One image type among the options is enough for the grid. Its key makes a new grid for each
  // question, whereas the text list stays mounted and takes the new question as props.
  return overallOptionTypes?.includes('image') ? (
    <ImageOptionsGrid key={questionId} {...props} />
  ) : (
    <TextOptionsList {...props} />
  );
}

/**
 * The order matters: an unrevealed question gives no verdict at all, and only an answered one is
 * checked for being right. One left open at the final closing is thus missing, not wrong.
 */
function getVerdict({ question, isRevealed }: AnswersProps) {
  if (!isRevealed) return undefined;
  if (!question.isAnswered) return 'missing';
  return isCorrectResponse(question) ? 'right' : 'wrong';
}

/**
 * The body may be 32 wider than WIDEST because its padding takes 16 on each side, which leaves the
 * content exactly WIDEST. The short styles come later in their arrays, so they override only the
 * spacing they name.
 */
const playStyles = stylesFor((colors) =>
  StyleSheet.create({
    page: { backgroundColor: colors.nonAdaptableSteelBlue },
    body: { ...column, maxWidth: WIDEST + 32, gap: 12, paddingHorizontal: 16, paddingBottom: 0 },
    shortBody: { gap: 8 },
    column: { gap: 12 },
    shortColumn: { gap: 8 },
    shortFoot: { paddingTop: 8 },
    header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    control: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    hint: {
      flex: 1,
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 13.5,
      color: colors.nonAdaptableLightText,
    },
    button: { minWidth: 120 },
  }),
);
