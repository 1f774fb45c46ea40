/*
 * Lays choices out as a wrapping grid inside a list of fixed height, and scrolls the list so that
 * the chosen one is in view. Row height is one constant shared by the styles and the scroll
 * position, so the position can be worked out from an index without measuring. The caller owns the
 * selection: a press just calls the choice's onPress, and the mark moves when new choices come in.
 */
import { useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { Tappable } from './Tappable';

export type Choice = {
  /** What stands in the place, unless `name` says more to a screen reader. */
  text: string;
  name?: string;
  isChosen: boolean;
  /**
   * Drawn faint and cannot be pressed, yet it keeps its place.
   */
  isClosed: boolean;
  onPress: () => void;
};

type Props = {
  /** null leaves a place free. */
  choices: readonly (Choice | null)[];
  columns: number;
  testID: string;
};

/**
 * If the places were styled with another height, the scroll below would land on the wrong row.
 */
const ROW = 44;
const ROWS = 6;

/** Choices in rows of one height; more than fit are scrolled, from the chosen one on. */
export function ChoiceGrid({ choices, columns, testID }: Props) {
  const styles = choiceGridStyles(useColors());
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Index 38 in 7 columns is row 5. Free places count too, as they fill cells of the grid.
  const chosenRow = Math.floor(choices.findIndex((choice) => choice?.isChosen) / columns);
  // Leaves two rows visible above the chosen one: row 5 gives (5 - 2) * 44 = 132. It runs on
  // layout, so choosing another item does not by itself make the list jump.
  const start = () => list.current?.scrollTo({ y: (chosenRow - 2) * ROW, animated: false });
  return (
    <ScrollView
      ref={list}
      nestedScrollEnabled
      onLayout={start}
      style={styles.list}
      contentContainerStyle={styles.grid}
    >
      {choices.map((choice, at) => {
        const place = [styles.place, { width: `${100 / columns}%` } as const];
        // An empty view of the same size keeps the later choices in their columns.
        if (!choice) return <View key={at} style={place} />;
        const { text, name, isChosen, isClosed, onPress } = choice;
        return (
          <Tappable
            key={at}
            testID={`${testID}.${text}`}
            label={name}
            aria-selected={isChosen}
            disabled={isClosed}
            onPress={onPress}
            style={place}
          >
            <AppText
              style={[
                styles.text,
                isClosed && styles.closed,
                isChosen && styles.chosen,
                columns === 7 && styles.round,
              ]}
            >
              {text}
            </AppText>
          </Tappable>
        );
      })}
    </ScrollView>
  );
}

/**
 * With 7 columns the text becomes 36 by 36 with a radius of 18, a circle; otherwise it is a pill
 * as wide as its words.
 */
const choiceGridStyles = stylesFor((colors) =>
  StyleSheet.create({
    list: { height: ROWS * ROW, flexGrow: 0 },
    grid: { flexDirection: 'row', flexWrap: 'wrap' },
    place: { height: ROW, alignItems: 'center', justifyContent: 'center' },
    text: {
      overflow: 'hidden',
      paddingHorizontal: 12,
      height: 36,
      borderRadius: 18,
      lineHeight: 36,
      textAlign: 'center',
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 15,
    },
    round: { width: 36, paddingHorizontal: 0 },
    closed: { opacity: 0.35 },
    chosen: { color: colors.nonAdaptableDarkText, backgroundColor: colors.shadesSaffron },
  }),
);
