/*
 * Passes the winners by in an endless strip, or lets the player scroll them by hand if reduced
 * motion is wanted. The moving strip holds two equal copies of the list. Layout measures the first
 * copy, its width goes into state, and `useEndlessMove` turns that width into the offset of the
 * whole strip. Until the width is known nothing moves.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, View } from 'react-native';
import { formatNumber } from '@/core/kit/money';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { formatString } from '@/core/kit/text';
import type { Winner } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { usePageWidth } from '@/widgets/usePageWidth';
import { quizathonDetailStyle } from './quizathonDetailStyle';

type Props = { winners: readonly Winner[] };

/** Milliseconds for a point of the way, about two seconds for a winner. One winner alone passes no faster. */
const PACE = 12;

/** Winners and their prizes in a strip that passes by. Its place stays free while there are none. */
export function WinnersSection({ winners }: Props) {
  const styles = quizathonDetailStyle(useColors());
  const isStill = useReducedMotion();
  // Each copy is at least as wide as the page. With one short winner the strip would otherwise run
  // out of content and show an empty stretch.
  const minWidth = usePageWidth();
  const [width, setWidth] = useState(0);
  // Called before the early returns, because a hook must run in every render, also while there are
  // no winners.
  const x = useEndlessMove(width, isStill);
  if (winners.length === 0) return <View style={styles.winners} />;
  if (isStill) {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.winners}>
        <Winners winners={winners} />
      </ScrollView>
    );
  }
  return (
    <View testID="quizathonDetail.winners" style={styles.winners}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: x }] }]}>
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={{ minWidth }}
        >
          <Winners winners={winners} />
        </View>
        {/* Follows on the first without a gap. */}
        <View aria-hidden style={{ minWidth }}>
          <Winners winners={winners} />
        </View>
      </Animated.View>
    </View>
  );
}

/** Moves the strip by the width of one copy, then starts again where the next copy looks the same. */
function useEndlessMove(width: number, isStill: boolean) {
  // The initialiser runs once, so the same animated value serves every render. A new one in each
  // render would leave the running animation driving a value that is no longer drawn.
  const [share] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (width === 0 || isStill) return;
    // The duration grows with the width, so the speed is the same for few and many winners: a copy
    // 400 points wide takes 400 * 12 = 4800 ms. Linear easing keeps the strip from slowing down at
    // each restart.
    const movement = Animated.loop(
      Animated.timing(share, {
        toValue: 1,
        duration: width * PACE,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    movement.start();
    // Stops the loop on unmount, and before another one starts with a new width.
    return () => movement.stop();
  }, [isStill, share, width]);
  // The offset runs from -width to 0, so the strip moves to the right. For a width of 400 it
  // starts at -400 with the second copy in view, stands at -300 after a quarter, and ends at 0
  // with the first copy in the same place. The jump back to -400 therefore cannot be seen.
  return share.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
}

/**
 * Keys are positions, so the same player may appear twice. A winner without a name gets an empty
 * one in the sentence, and an undefined amount counts as 0.
 */
function Winners({ winners }: Props) {
  const colors = useColors();
  const styles = quizathonDetailStyle(colors);
  const { captionMedium, captionBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.strip}>
      {winners.map(({ userInfo, totalPrizeAmountInInr = 0 }, at) => (
        <View key={at} style={styles.winner}>
          <RankedPhoto photo={userInfo?.profileThumbnailPhoto?.imageUrl} size={16} />
          <AppText style={captionMedium}>
            {formatString(translationFn(textKeys.winnerHasWon), { name: userInfo?.name ?? '' })}
          </AppText>
          <AppText style={[captionBold, { color: colors.labelsOrange }]}>
            {`₹${formatNumber(totalPrizeAmountInInr)}`}
          </AppText>
        </View>
      ))}
    </View>
  );
}
