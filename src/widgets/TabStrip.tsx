/*
 * Draws a row of equally wide tabs and tells the parent which one is pressed. The selection is not
 * kept here: a press hands the tab's value to `onSelect`, and the look changes only when a new
 * `selected` comes in. A press on the tab already selected is told as well.
 */
import { StyleSheet, View } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { Tappable } from './Tappable';

type Props<Value extends string> = {
  /**
   * Values must differ: each is the React key and the end of the tab's test id, and two alike
   * would both look selected.
   */
  tabs: readonly { value: Value; label: string }[];
  selected: Value;
  onSelect: (value: Value) => void;
  /** Of the strip; each tab adds its value. */
  testID: string;
};

/** A few views of one thing, side by side; the selected one stands on a ground of its own. */
export function TabStrip<Value extends string>(props: Props<Value>) {
  const { tabs, selected, onSelect, testID } = props;
  const colors = useColors();
  const styles = tabStripStyles(colors);
  const { bodyBold, bodyMedium } = textStyles(colors);
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ value, label }) => {
        const isSelected = value === selected;
        return (
          <Tappable
            key={value}
            testID={`${testID}.${value}`}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(value)}
            style={[styles.tab, isSelected && styles.selectedTab]}
          >
            <AppText
              numberOfLines={1}
              style={isSelected ? [bodyBold, styles.selectedText] : bodyMedium}
            >
              {label}
            </AppText>
          </Tappable>
        );
      })}
    </View>
  );
}

/**
 * `flex: 1` shares the width evenly however long the labels are, so a long one is cut to its
 * single line. A tab's radius of 12 is the strip's 16 less its padding of 4, which keeps the
 * corners parallel.
 */
const tabStripStyles = stylesFor((colors) =>
  StyleSheet.create({
    tabs: {
      flexDirection: 'row',
      gap: 4,
      padding: 4,
      borderRadius: 16,
      backgroundColor: colors.fillTertiary,
    },
    tab: {
      flex: 1,
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 6,
      borderRadius: 12,
    },
    selectedTab: { backgroundColor: colors.shadesSaffron },
    selectedText: { color: colors.nonAdaptableDarkText },
  }),
);
