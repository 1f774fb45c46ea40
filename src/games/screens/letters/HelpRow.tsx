/*
 * Draws the four lifelines of the letter quiz as a row of buttons, each with its icon and price. A
 * button is off when the question is closed to help, when the board has no use for that lifeline,
 * or when it is not sold for this question. A press hands the lifeline to the quiz, which does the
 * work; nothing is charged or changed here.
 */
import { StyleSheet, View } from 'react-native';
import { practiceGamesImages as images } from '@/assets/images/practiceGames';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { Tappable } from '@/widgets/Tappable';
import { isOfHelp, type Lifeline } from '../../rules/letterBoard';
import { getPrice, sells } from '../../services/helpCounter';
import { PriceTag } from '../PriceTag';
import type { LetterQuizProps } from './LetterQuizUI';

/**
 * The order here is the order on the screen. satisfies checks that the first item is a Lifeline,
 * while as const keeps its exact value; a Lifeline missing from the list would not be reported.
 */
const lifelines = [
  ['hint', textKeys.hint, images.icHint],
  ['reveal_letter', textKeys.revealLetter, images.icCharacter],
  ['remove_letters', textKeys.removeLetters, images.icDelete],
  ['reveal_answer', textKeys.revealAnswer, images.icReveal],
] as const satisfies [Lifeline, ...unknown[]][];

export const HELP_HEIGHT = 70;

type Props = LetterQuizProps & { isDone: boolean };

export function HelpRow({ look, play, prices, question, quiz, isDone }: Props) {
  const { shadesGoldYellow, shadesGoldenRod } = useColors();
  const { translationFn } = useCustomTranslation();
  // Help is closed outside 'spelling', so none can be pressed while an answer is being sent or
  // waits to be sent again.
  const isClosed = isDone || play.phase !== 'spelling';
  return (
    <View style={styles.row}>
      {lifelines.map(([lifeline, name, icon]) => {
        const isOff = isClosed || !isOfHelp(play.board, lifeline) || !sells(question, lifeline);
        const price = getPrice(prices, question.questionId, lifeline);
        // A price of 5 adds a comma, the 5 and the word for Zelks to the label; an unknown price
        // adds nothing. The cost stays in the label of a button that is off, though its PriceTag
        // is gone.
        const cost = price === undefined ? '' : `, ${price} ${translationFn(textKeys.zelks)}`;
        // The ground of a button that is off comes from the look of the game, the other from the
        // theme.
        const ground = isOff
          ? { backgroundColor: look.usedHelp, borderColor: look.usedHelp }
          : { backgroundColor: shadesGoldYellow, borderColor: shadesGoldenRod };
        return (
          <Tappable
            key={lifeline}
            testID={`letters.${lifeline}`}
            label={`${translationFn(name)}${cost}`}
            disabled={isOff}
            onPress={() => void quiz.help(lifeline)}
            style={[styles.help, ground]}
          >
            <Picture
              source={icon}
              resizeMode="contain"
              style={[styles.icon, isOff && styles.off]}
            />
            {isOff ? null : <PriceTag price={price} />}
          </Tappable>
        );
      })}
    </View>
  );
}

/**
 * Four buttons of 23% take 92% of the width, and space-between shares the other 8% among three
 * gaps. A fifth lifeline would need a smaller width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  help: {
    width: '23%',
    height: HELP_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 2,
    borderRadius: 14,
  },
  icon: { width: 25, height: 25 },
  off: { opacity: 0.3 },
});
