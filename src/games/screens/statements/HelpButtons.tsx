import { StyleSheet, View } from 'react-native';
import { practiceGamesImages as images } from '@/assets/images/practiceGames';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { Tappable } from '@/widgets/Tappable';
import { getPrice } from '../../services/helpCounter';
import { PriceTag } from '../PriceTag';
import type { TfQuizProps } from './TfQuizUI';

const lifelines = [
  ['hint', textKeys.hint, images.icHint],
  ['reveal_answer', textKeys.answer, images.icReveal],
] as const;

type Props = TfQuizProps & {
  /** What short messages must leave free, besides. */
  room: number;
};

/** A hint that was bought can be read again. */
export function HelpButtons({ play, prices, question, quiz, room }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View onLayout={useFoot(room)} style={styles.row}>
      {lifelines.map(([lifeline, name, icon]) => {
        const isUsed = play.used.includes(lifeline);
        const isOff = play.phase !== 'guessing' || (isUsed && lifeline !== 'hint');
        const price = getPrice(prices, question.questionId, lifeline);
        return (
          <Tappable
            key={lifeline}
            testID={`statements.${lifeline}`}
            label={[translationFn(name), isUsed ? [] : (price ?? [])].flat().join(', ')}
            disabled={isOff}
            onPress={() => void quiz.help(lifeline)}
            style={[styles.help, isUsed && styles.used, isOff && styles.off]}
          >
            <Picture source={icon} resizeMode="contain" style={styles.icon} />
            <AppText style={styles.name}>{translationFn(name)}</AppText>
            {isUsed ? null : <PriceTag price={price} />}
          </Tappable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // Down to the foot of the screen, where the card above has its full height.
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'center', gap: 14 },
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '44%',
    maxWidth: 200,
    height: 52,
    borderWidth: 2,
    borderRadius: 14,
    borderColor: '#0A4FA8',
    backgroundColor: '#0065D6',
  },
  used: { borderColor: 'transparent' },
  off: { opacity: 0.3 },
  icon: { width: 24, height: 24 },
  name: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: '#FFFFFF' },
});
