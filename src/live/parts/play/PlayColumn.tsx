import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { column } from '@/core/theme/column';
import { useFoot } from '@/widgets/layers/useFoot';
import { useIsLow } from '@/widgets/page/useIsLow';
import { usePageRoom } from '@/widgets/page/usePageRoom';

type Props = {
  /** Balances, scores and the time. */
  head: ReactNode;
  card: ReactNode;
  /** Lifelines above the answers. */
  children: ReactNode;
  /** Lies over the head. */
  notice?: ReactNode;
};

/** What the smallest phone leaves of its window, with all of its bars. */
const LEAST = 480;

/** Everything that a play shows, from top to bottom, without scrolling on any phone. */
export function PlayColumn({ head, card, children, notice }: Props) {
  const { top, bottom } = usePageRoom();
  const { height } = useWindowDimensions();
  const isLow = useIsLow();
  const gap = isLow && styles.lowColumn;
  const least = LEAST + top + bottom;
  // Half a screen, or a browser that enlarges: nothing would be left of the question.
  const isTooLow = height < least;
  return (
    // Always the same views: in others a clip would begin anew, and a finger lose its option.
    <ScrollView
      scrollEnabled={isTooLow}
      disableScrollViewPanResponder
      contentContainerStyle={{ flex: 1, minHeight: least }}
    >
      <View style={[styles.place, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={[styles.column, gap]}>
          {head}
          <View style={styles.card}>{card}</View>
          <View onLayout={useFoot(bottom)} style={[styles.answers, gap]}>
            {children}
          </View>
          {notice}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, paddingHorizontal: 16 },
  column: { flex: 1, ...column, gap: 12 },
  lowColumn: { gap: 5 },
  card: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
  // In a low window they give way to the card, as far as fingers allow.
  answers: { flexShrink: 100, flexBasis: 368, minHeight: 254, gap: 12 },
});
