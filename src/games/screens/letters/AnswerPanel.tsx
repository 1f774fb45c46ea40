/*
 * Draws the slots of the answer and below them one of three things: the congratulation, the offer
 * to send again, or the instruction with the clear button and the letter tiles. isDone is tested
 * first, so a solved question shows the congratulation whatever the phase. The letters can be
 * worked on in the phase 'spelling'; during 'sending' the tiles stay in view with isOpen false,
 * clear is disabled and a loader appears.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { LogoLoader } from '@/widgets/LogoLoader';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SendAgain } from '../SendAgain';
import { AnswerSlots } from './AnswerSlots';
import type { LetterQuizProps } from './LetterQuizUI';
import { LetterTiles } from './LetterTiles';

/**
 * isDone comes from the parent and is not worked out from the board here, so slots, panel and help
 * can agree on it.
 */
type Props = LetterQuizProps & { isDone: boolean };

/** Where the answer is spelt. */
export function AnswerPanel({ look, play, quiz, isDone }: Props) {
  const { board, phase } = play;
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <AnswerSlots board={board} isDone={isDone} />
      {isDone ? (
        <Solved />
      ) : phase === 'unsent' ? (
        <View style={styles.unsent}>
          <SendAgain testID="letters.sendAgain" onPress={quiz.sendAgain} />
        </View>
      ) : (
        <>
          <View style={styles.instruction}>
            <AppText style={styles.text}>{translationFn(look.instruction)}</AppText>
            {phase === 'sending' ? <LogoLoader size={22} /> : null}
            <PrimaryButton
              testID="letters.clear"
              size="small"
              title={translationFn(textKeys.clear)}
              color="#C9251A"
              disabled={phase !== 'spelling'}
              onPress={quiz.handleClearAnswer}
              style={styles.clear}
            />
          </View>
          <LetterTiles board={board} isOpen={phase === 'spelling'} quiz={quiz} />
        </>
      )}
    </>
  );
}

/**
 * Text and icon share one colour, because the green ground is fixed in the styles and does not
 * follow the theme.
 */
function Solved() {
  const white = useColors().nonAdaptableLightText;
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="letters.solved" style={styles.solved}>
      <AppText style={[styles.solvedText, { color: white }]}>
        {`${translationFn(textKeys.gtlCongratsMessage)}!`}
      </AppText>
      <Icon name="checkCircle" size={50} color={white} />
    </View>
  );
}

/**
 * The text takes the width that is left, so when the loader appears the text gets narrower and the
 * clear button stays where it is.
 */
const styles = StyleSheet.create({
  instruction: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginVertical: 8,
    marginStart: 4,
    marginEnd: 2,
  },
  clear: { minWidth: 84 },
  text: { flex: 1, fontFamily: 'Urbanist-SemiBold', fontSize: 16, color: '#0D0D0D' },
  unsent: { flexGrow: 1, justifyContent: 'center' },
  solved: {
    alignItems: 'center',
    gap: 8,
    margin: 20,
    padding: 14,
    borderRadius: 10,
    backgroundColor: '#1F7A3A',
  },
  solvedText: { fontFamily: 'Urbanist-Bold', fontSize: 18 },
});
