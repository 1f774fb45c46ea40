import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';

type Props = { questionCount: number; questionIndex: number };

/** One box for each question; that of the present one is bright. */
export const QuestionCountBoxes = memo(function QuestionCountBoxes(props: Props) {
  const { questionCount, questionIndex } = props;
  return (
    <View
      testID="play.progress"
      role="progressbar"
      aria-valuenow={questionIndex + 1}
      aria-valuemax={questionCount}
      style={styles.row}
    >
      {Array.from({ length: questionCount }, (_, index) => {
        const isPresent = index === questionIndex;
        return <Box key={isPresent ? 'present' : index} isPresent={isPresent} />;
      })}
    </View>
  );
});

/** The bright box keeps its key and moves on, so that no other is drawn again. */
const Box = memo(function Box({ isPresent }: { isPresent: boolean }) {
  const { nonAdaptableLightText, nonAdaptiveLightGrayTransparent } = useColors();
  const backgroundColor = isPresent ? nonAdaptableLightText : nonAdaptiveLightGrayTransparent;
  return <View style={[styles.box, isPresent && styles.presentBox, { backgroundColor }]} />;
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 5 },
  box: { flexShrink: 1, width: 13, height: 8, borderRadius: 4 },
  presentBox: { width: 26 },
});
