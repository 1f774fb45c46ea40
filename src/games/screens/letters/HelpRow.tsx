import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { practiceGamesImages as images } from '@/assets/images/practiceGames';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { isOfHelp, type Lifeline } from '../../rules/letterBoard';
import { getPrice } from '../../services/helpCounter';
import type { LetterQuizProps } from './LetterQuizUI';

const lifelines = [
  ['hint', textKeys.hint, images.icHint],
  ['reveal_letter', textKeys.revealLetter, images.icCharacter],
  ['remove_letters', textKeys.removeLetters, images.icDelete],
  ['reveal_answer', textKeys.revealAnswer, images.icReveal],
] as const satisfies [Lifeline, ...unknown[]][];

type Props = LetterQuizProps & { isDone: boolean };

export function HelpRow({ look, play, prices, question, quiz, isDone }: Props) {
  const { shadesGoldYellow, shadesGoldenRod } = useColors();
  const { translationFn } = useCustomTranslation();
  const isClosed = isDone || play.phase !== 'spelling';
  return (
    <View style={styles.row}>
      {lifelines.map(([lifeline, name, icon]) => {
        const isOff = isClosed || !isOfHelp(play.board, lifeline);
        const price = getPrice(prices, question.questionId, lifeline);
        const ground = isOff
          ? { backgroundColor: look.usedHelp, borderColor: look.usedHelp }
          : { backgroundColor: shadesGoldYellow, borderColor: shadesGoldenRod };
        return (
          <Tappable
            key={lifeline}
            testID={`letters.${lifeline}`}
            label={[translationFn(name), price ?? []].flat().join(', ')}
            disabled={isOff}
            onPress={() => void quiz.help(lifeline)}
            style={[styles.help, ground]}
          >
            <Picture
              source={icon}
              resizeMode="contain"
              style={[styles.icon, isOff && styles.off]}
            />
            {isOff ? null : (
              <View style={styles.price}>
                <Picture source={generalImages.icCoinTopView} style={styles.coin} />
                {price === undefined ? null : <AppText style={styles.zelks}>{price}</AppText>}
              </View>
            )}
          </Tappable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  help: {
    width: '23%',
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 2,
    borderRadius: 14,
  },
  icon: { width: 25, height: 25 },
  off: { opacity: 0.3 },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
  },
  coin: { width: 14, height: 14 },
  zelks: { fontFamily: 'Urbanist-Bold', fontSize: 13, color: '#0D0D0D' },
});
