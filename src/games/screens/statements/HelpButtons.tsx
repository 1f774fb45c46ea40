/*
 * Draws the two lifelines below the statement card and passes a tap on to quiz.help. Nothing is
 * stored here: whether a button is off and whether it still carries a price follow at each render
 * from the phase, the lifelines already used and the current question.
 */
import { StyleSheet, View } from 'react-native';
import { practiceGamesImages as images } from '@/assets/images/practiceGames';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';
import { getPrice, sells } from '../../services/helpCounter';
import { PriceTag } from '../PriceTag';
import { SIDES_HEIGHT } from './StatementCard';
import type { TfQuizProps } from './TfQuizUI';

/**
 * Id, name and icon, in the order on screen. The id is what play.used, sells, getPrice and
 * quiz.help are asked with, and `as const` keeps it a literal type instead of a plain string.
 */
const lifelines = [
  ['hint', textKeys.hint, images.icHint],
  ['reveal_answer', textKeys.answer, images.icReveal],
] as const;

/** A hint that was bought can be read again. */
export function HelpButtons({ play, prices, question, quiz }: TfQuizProps) {
  const { translationFn } = useCustomTranslation();
  const { bottom } = usePageRoom();
  return (
    <View
      // Short messages leave the two sides of the card free, too.
      onLayout={useFoot(SIDES_HEIGHT)}
      style={[styles.row, { paddingBottom: bottom }]}
    >
      {lifelines.map(([lifeline, name, icon]) => {
        // A used hint is not spent, so it can still be tapped while guessing, now without its
        // price tag. A used reveal_answer is spent and goes off. Both are off in any phase but
        // 'guessing', and when sells finds that the question does not offer them.
        const isUsed = play.used.includes(lifeline);
        const isSpent = isUsed && lifeline !== 'hint';
        const isOff = play.phase !== 'guessing' || isSpent || !sells(question, lifeline);
        const price = getPrice(prices, question.questionId, lifeline);
        return (
          <Tappable
            key={lifeline}
            testID={`statements.${lifeline}`}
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

/**
 * A used lifeline loses its border by colour, not by width, so its content does not shift.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    paddingTop: 14,
    paddingHorizontal: 10,
  },
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    flex: 1,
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
