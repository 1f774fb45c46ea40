import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { ColorStage, useColors } from '@/core/theme/useColors';
import { cardStyles } from '@/live/parts/play/cardStyles';
import { ImageOptionsGrid } from '@/live/parts/play/ImageOptionsGrid';
import { QuestionCard } from '@/live/parts/play/QuestionCard';
import { QuestionCountBoxes } from '@/live/parts/play/QuestionCountBoxes';
import { TextOptionsList } from '@/live/parts/play/TextOptionsList';
import { hasSeveralAnswers } from '@/live/rules/answering';
import type { QuestionInPlay } from '@/live/rules/questionInPlay';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { getControl, type PracticePlay } from '../../rules/practicePlay';
import type { Closing, PracticeRun } from '../../services/practiceRun';
import { formatOpening } from './formatOpening';
import { TimeBar } from './TimeBar';

type Props = {
  play: PracticePlay;
  closing: Closing;
  /** When the leaderboard can be seen, where the player has to wait for it. */
  opensAt?: string;
  /** Right answers show as soon as the player has answered. */
  isRevealed: boolean;
  allottedSeconds: number;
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
  const { play, closing, isRevealed } = props;
  const question = play.questions[play.index];
  const { top, bottom } = useInsets();
  const isShort = useWindowDimensions().height - top - bottom < 700;
  const edge = isShort ? 6 : 12;
  const colors = useColors();
  const styles = playStyles(colors);
  const place = { paddingTop: top + edge, paddingBottom: bottom + edge };
  return (
    <ColorStage paint={paint}>
      <View testID="practicePlay" style={[styles.screen, place]}>
        <FaintCircles />
        <View style={[styles.column, isShort && styles.shortColumn]}>
          <Header {...props} />
          <QuestionCountBoxes questionCount={play.questions.length} questionIndex={play.index} />
          <View style={[cardStyles(colors).card, styles.card]}>
            <View style={cardStyles(colors).face}>
              <QuestionCard question={question.question} times={question.times} />
            </View>
          </View>
          <Control {...props} />
          <View onLayout={useFoot(edge + bottom)} style={[styles.answers, getRoom(question)]}>
            <Answers
              question={question}
              isRevealed={isRevealed && (question.isAnswered || closing === 'final')}
              selectOption={props.selectOption}
            />
          </View>
        </View>
      </View>
    </ColorStage>
  );
}

const GAP = 8;

/** Answers keep their place from question to question; only a fifth one needs more. */
function getRoom({ options }: QuestionInPlay) {
  const count = Math.max(4, options.length);
  const heightOf = (row: number) => count * (row + GAP) - GAP;
  return { flexBasis: heightOf(62), minHeight: heightOf(52) };
}

function Header(props: Props) {
  const { isMute, closing } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const button = {
    buttonSize: 38,
    borderRadius: 14,
    iconSizePercent: 60,
    tintColor: colors.nonAdaptableLightText,
    backgroundColor: colors.shadesNonAdaptableDarkSlateBlue,
  };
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
  const control = play.over ? 'end' : getControl(play);
  const question = play.questions[play.index];
  const isOfSeveral = hasSeveralAnswers(question) && !question.isAnswered;
  const hint =
    closing === 'unheard'
      ? textKeys.tryingToSendAnswers
      : isOfSeveral && textKeys.selectMultipleOptionsText;
  const press = {
    next: actions.getNextQuestion,
    submit: actions.submitResponse,
    end: actions.endQuiz,
  }[control];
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
  return overallOptionTypes?.includes('image') ? (
    <ImageOptionsGrid key={questionId} {...props} />
  ) : (
    <TextOptionsList {...props} />
  );
}

const playStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      overflow: 'hidden',
      paddingHorizontal: 16,
      backgroundColor: colors.nonAdaptableSteelBlue,
    },
    column: { flex: 1, ...column, gap: 12 },
    shortColumn: { gap: 8 },
    header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    card: { flexBasis: 200, flexGrow: 1 },
    control: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    hint: {
      flex: 1,
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 13.5,
      color: colors.nonAdaptableLightText,
    },
    button: { minWidth: 120 },
    answers: { flexShrink: 1 },
  }),
);
