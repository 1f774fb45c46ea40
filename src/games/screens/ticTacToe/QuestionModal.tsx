/*
 * Shows the question of a tic-tac-toe turn in a popup, and then how it was answered. The parent
 * drives it entirely by props: a question opens the popup, and a verdict swaps the options for the
 * result. A tapped option goes up through onAnswer, and nothing here changes until the parent
 * passes new props. No state is kept here, so the parent must hold on to the question while the
 * verdict is shown.
 */
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Popup } from '@/widgets/Popup';
import { Tappable } from '@/widgets/Tappable';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import type { Mark } from '../../rules/ticTacToe';
import type { TicTacToeOption, TicTacToeQuestion } from '../../services/practiceGamesService';
import { TurnLine } from './TurnLine';

/**
 * The three states follow from two fields: no question is closed, a question alone is waiting, and
 * a question with a verdict is answered. A verdict without a question shows nothing.
 */
type Props = {
  /** Without one the dialog is closed. */
  question?: TicTacToeQuestion;
  /** How it was answered; nothing while it waits for an answer. */
  verdict?: 'right' | 'wrong';
  currentPlayer: Mark;
  currentName: string;
  /**
   * Gets the whole option, not its id or place, so the receiver can judge it without looking it up
   * again.
   */
  onAnswer: (option: TicTacToeOption) => void;
};

/** The question that the player must answer to get the cell. Only an answer closes it. */
export function QuestionModal(props: Props) {
  // The question is taken out of the rest so that it can be passed on separately below, once it is
  // known to exist.
  const { question, ...rest } = props;
  // The check inside the popup repeats its visibility test for the sake of the types: Content
  // requires a question and reads its fields without guarding.
  return (
    <Popup testID="ticTacToe.question" isVisible={question !== undefined}>
      {question ? <Content {...rest} question={question} /> : null}
    </Popup>
  );
}

function Content(props: Props & { question: TicTacToeQuestion }) {
  const { question, verdict, currentPlayer, currentName, onAnswer } = props;
  const colors = useColors();
  const styles = QuestionModalStyles(colors);
  const { subHeadlineSemiBold, bodySemiBold } = textStyles(colors);
  // Only the first medium is used. With no media, an empty list or no address the result is
  // undefined, and the picture is left out below instead of leaving a gap 200 points high.
  const uri = question.supportingMedias?.[0]?.cfUrl;
  // The verdict takes the place of both picture and options, so once it has arrived there is no
  // option left to tap. The turn line and the question text stay in view above it.
  return (
    <View style={styles.content}>
      <TurnLine mark={currentPlayer} name={currentName} />
      <AppText style={[subHeadlineSemiBold, styles.text]}>{question.questionString}</AppText>
      {verdict ? (
        <Verdict isRight={verdict === 'right'} explanation={question.answerExplanation} />
      ) : (
        <>
          {uri ? <Picture source={{ uri }} resizeMode="contain" style={styles.picture} /> : null}
          {question.options.map((option) => (
            <Tappable
              key={option.optionId}
              testID="ticTacToe.option"
              onPress={() => onAnswer(option)}
              style={styles.option}
            >
              <AppText style={[bodySemiBold, styles.text]}>{option.optionString}</AppText>
            </Tappable>
          ))}
        </>
      )}
    </View>
  );
}

/**
 * A component of its own, so that its announcement hook runs only while there is a verdict; hooks
 * cannot be called conditionally inside Content.
 */
function Verdict({ isRight, explanation }: { isRight: boolean; explanation?: string }) {
  const colors = useColors();
  const styles = QuestionModalStyles(colors);
  const { largeHeadlineExtraBold, subHeadlineSemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const text = translationFn(isRight ? textKeys.correctAnswer : textKeys.wrongAnswer);
  // Announces the same string that is shown as the headline, so what is heard and what is seen
  // cannot differ.
  useAnnouncement(text);
  const color = isRight ? colors.labelsGreen : colors.labelsRed;
  return (
    <>
      <View style={styles.animationPlace}>
        <LottieView
          source={isRight ? animations.successTick : animations.wrong}
          style={isRight ? styles.tick : styles.cross}
        />
      </View>
      <AppText testID="ticTacToe.verdict" style={[largeHeadlineExtraBold, styles.text, { color }]}>
        {text}
      </AppText>
      <AppText style={[subHeadlineSemiBold, styles.text]}>{explanation}</AppText>
    </>
  );
}

/**
 * The animations are larger than their place, which is 150 high and cuts off what sticks out.
 * Centred, the tick of 180 loses 15 points above and below, and the cross of 300 loses 75.
 * Changing one of these sizes changes the crop.
 */
const QuestionModalStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 14 },
    text: { textAlign: 'center' },
    picture: { width: '100%', height: 200, borderRadius: 10 },
    option: {
      minHeight: 48,
      justifyContent: 'center',
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillQuaternary,
    },
    animationPlace: {
      height: 150,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
    },
    tick: { width: 180, height: 180 },
    cross: { width: 300, height: 300 },
  }),
);
