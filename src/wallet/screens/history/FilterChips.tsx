/*
 * Draws the filters of one history as a row of chips that scrolls sideways and acts as a radio
 * group. The chips come from historyFilters for the given flow, and the parent owns the choice: a
 * press goes out through onFilterChange and comes back as a new filter.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import type { Currency } from '../../rules/handleTransactions';
import { historyFilters, type HistoryFilter } from './historyFilters';

type Props = {
  flow: Currency;
  filter: HistoryFilter;
  /**
   * Called on a press of the chosen chip too; the history screen counts on that to read its list
   * again.
   */
  onFilterChange: (filter: HistoryFilter) => void;
};

/** Which part of the history is shown. */
export function FilterChips({ flow, filter, onFilterChange }: Props) {
  const colors = useColors();
  const styles = filterChipsStyles(colors);
  const { bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {historyFilters[flow].map(([value, title]) => {
        const isChosen = value === filter;
        return (
          <Tappable
            key={value}
            role="radio"
            aria-checked={isChosen}
            testID={`history.filter.${value}`}
            onPress={() => onFilterChange(value)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <AppText style={[bodySemiBold, isChosen && styles.chosenText]}>
              {translationFn(title)}
            </AppText>
          </Tappable>
        );
      })}
    </ScrollView>
  );
}

/**
 * flexGrow 0 keeps the ScrollView from stretching over spare height. A chip 44 high with a radius
 * of 22 has fully round ends. The chosen chip turns its border transparent instead of dropping it,
 * so its size stays the same.
 */
const filterChipsStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexGrow: 0, marginStart: -24, marginEnd: -16 },
    chips: { gap: 8, paddingHorizontal: 16 },
    chip: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderRadius: 22,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    chosen: { borderColor: 'transparent', backgroundColor: colors.shadesVividBlue },
    chosenText: { color: colors.nonAdaptableLightText },
  }),
);
