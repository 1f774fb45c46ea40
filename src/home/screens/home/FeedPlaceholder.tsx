/*
 * Stands in for a section of the feed while it loads, with a bar for the title and two blocks for
 * the cards. It takes its measures from getCardSize, so the space it holds follows the size of the
 * cards.
 */
import { StyleSheet, View } from 'react-native';
import { getCardSize } from '@/quiz/parts/card/quizCardSize';
import { Placeholder } from '@/widgets/Placeholder';
import { usePageWidth } from '@/widgets/usePageWidth';

/** A section on its way: as high as a row of cards with its title. */
export function FeedPlaceholder() {
  const { width, height } = getCardSize(usePageWidth());
  return (
    <View testID="home.placeholder" role="progressbar" style={styles.section}>
      <View style={styles.title}>
        <Placeholder width={180} height={14} borderRadius={7} />
      </View>
      <View style={styles.row}>
        <Placeholder width={width} height={height} />
        <Placeholder width={width} height={height} />
      </View>
    </View>
  );
}

/**
 * The row may be wider than the page; the section cuts it off there.
 */
const styles = StyleSheet.create({
  section: { gap: 16, overflow: 'hidden', paddingBottom: 23 },
  title: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
});
