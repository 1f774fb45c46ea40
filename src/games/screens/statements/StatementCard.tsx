/*
 * Draws one statement as a card that is answered by a swipe or by the two buttons at its foot.
 * Both ways go through useSwipeCard, which is given quiz.handleSwipe. The tutorial and the swipe
 * share one pan value, so the card is closed to the player while a lesson runs. The phase of play
 * decides whether the card is open, and whether its true side is being revealed.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { useGrowth } from '@/widgets/useGrowth';
import { isTrue } from '../../services/statements/statementQuiz';
import { CardContent } from './CardContent';
import { FALSE_INK, TRUE_INK } from './inks';
import type { TfQuizProps } from './TfQuizUI';
import { useSwipeCard } from './useSwipeCard';
import { useTutorial } from './useTutorial';

/** How far above its place a new card appears, in points. */
const DROP = 150;

/** One statement: to the right if it is true, to the left if it is false. */
export function StatementCard(props: TfQuizProps) {
  const { question, play, quizLevel, quiz } = props;
  const { phase, index } = play;
  // The first statement of level 1 is the one that gets the lesson; it also appears in its place
  // instead of dropping in.
  const isFirstOfAll = quizLevel === 1 && index === 0;
  // Kept in state so that both hooks hold the same value for as long as the card is mounted. One
  // made anew at each render would lose the card's position.
  const [pan] = useState(() => new Animated.ValueXY());
  const lesson = useTutorial(pan, isFirstOfAll && phase === 'guessing');
  // Needs the lesson first: without that check the player could drag the card while the tutorial
  // is using the same pan.
  const isOpen = phase === 'guessing' && !lesson;
  // undefined means that nothing is being revealed. It must not be merged with false, which is an
  // answer and belongs to the left side.
  const card = useSwipeCard({
    pan,
    isOpen,
    revealed: phase === 'revealing' ? isTrue(question) : undefined,
    onSwipe: quiz.handleSwipe,
  });
  const arrival = useGrowth(400);
  // At 0 the card is 150 points above its place, at 0.5 it is 75 above, and at 1 it is there. For
  // the first of all both ends are 0, so it does not move.
  const drop = arrival.interpolate({
    inputRange: [0, 1],
    outputRange: [isFirstOfAll ? 0 : -DROP, 0],
  });
  // The drop comes before the swipe's transforms, so it stays vertical whatever they do to the
  // card. The tints come before the content and so lie behind it, and they let touches through.
  return (
    <Animated.View
      {...card.handlers}
      testID="statements.card"
      style={[styles.card, { transform: [{ translateY: drop }, ...card.transform] }]}
    >
      <Animated.View style={[styles.tint, styles.falseTint, { opacity: card.falseTint }]} />
      <Animated.View style={[styles.tint, styles.trueTint, { opacity: card.trueTint }]} />
      <View style={styles.content}>
        <CardContent {...props} lesson={lesson} />
      </View>
      <Sides isOpen={isOpen} onPress={card.swipe} />
    </Animated.View>
  );
}

/**
 * HelpButtons uses it, too, to keep messages off the sides. Less 8 points of padding above and
 * below, it leaves the 44 that each button needs.
 */
export const SIDES_HEIGHT = 60;

/**
 * true is the right side, false the left.
 */
type SidesProps = { isOpen: boolean; onPress: (side: boolean) => void };

/** For players who cannot swipe; everybody sees which side is which. They keep their place. */
function Sides({ isOpen, onPress }: SidesProps) {
  const { translationFn } = useCustomTranslation();
  // Closed sides are transparent but still laid out, so the content above does not jump. Opacity
  // alone would leave them working, which is why they are also disabled and hidden from screen
  // readers.
  return (
    <View aria-hidden={!isOpen} style={[styles.sides, !isOpen && styles.closed]}>
      <Tappable
        testID="statements.false"
        disabled={!isOpen}
        onPress={() => onPress(false)}
        style={styles.side}
      >
        <Icon name="chevronLeft" size={20} color={FALSE_INK} />
        <AppText style={[styles.sideText, { color: FALSE_INK }]}>
          {translationFn(textKeys.falseAnswer)}
        </AppText>
      </Tappable>
      <Tappable
        testID="statements.true"
        disabled={!isOpen}
        onPress={() => onPress(true)}
        style={styles.side}
      >
        <AppText style={[styles.sideText, { color: TRUE_INK }]}>
          {translationFn(textKeys.trueAnswer)}
        </AppText>
        <Icon name="chevronRight" size={20} color={TRUE_INK} />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignSelf: 'center',
    width: '82%',
    maxWidth: 420,
    overflow: 'hidden',
    borderRadius: 30,
    borderWidth: 1,
    borderColor: '#808080',
    backgroundColor: '#FFFFFF',
    userSelect: 'none',
  },
  tint: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  falseTint: { backgroundColor: '#F28B82' },
  trueTint: { backgroundColor: '#25E392' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  sides: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: SIDES_HEIGHT,
    padding: 8,
  },
  closed: { opacity: 0 },
  side: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minWidth: 88,
    minHeight: 44,
    justifyContent: 'center',
  },
  sideText: { fontFamily: 'Urbanist-Bold', fontSize: 16 },
});
