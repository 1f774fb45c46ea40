/*
 * Shows the current filter on a button that opens a menu of all of them, with a title before it if
 * wanted. The choice belongs to the caller: a press on an entry reports it, and the button and the
 * mark in the menu change once it comes back as `selectedFilter`. No filter is told as an empty
 * record, which is matched to the entry with the empty value.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { PopupMenu } from './PopupMenu';

/** The entry with the empty value shows everything. */
export type Filter = { title: string; value: string; isSelected?: boolean };

/** An empty record stands for no filter. */
export type ChosenFilter = Partial<Filter>;

type Props = {
  /** Stands before the menu; "Category" unless given. Null for none. */
  title?: string | null;
  filtersList: readonly Filter[];
  selectedFilter: ChosenFilter;
  /**
   * Gets a copy of the entry marked as selected, or an empty record for the one that shows
   * everything. It is not called when the choice stays the same.
   */
  onFilterChanged: (filter: ChosenFilter) => void;
  /** Of the title and the menu together: beside each other unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Narrows a list by one choice. */
export function FilterMenu(props: Props) {
  const { title, filtersList, selectedFilter, onFilterChanged } = props;
  const { style, testID = 'filterMenu' } = props;
  const colors = useColors();
  const styles = filterMenuStyles(colors);
  const { bodyBold, bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Goes by the value alone; the `isSelected` that an entry may bring along is not looked at. A
  // missing value is taken as the empty one, so `{}` selects the entry that shows everything.
  const isSelected = ({ value }: Filter) => value === (selectedFilter.value ?? '');
  const choose = (filter: Filter) => {
    // A press on the current choice ends here, which spares the caller a needless reload.
    if (isSelected(filter)) return;
    onFilterChanged(filter.value === '' ? {} : { ...filter, isSelected: true });
  };
  // With no filter chosen there is no title to show, so the button falls back to the translated
  // word for all, whatever the entry itself is called.
  return (
    <View style={[styles.row, style]}>
      {title === null ? null : (
        <AppText style={bodyBold}>{title ?? translationFn(textKeys.category)}</AppText>
      )}
      <PopupMenu
        testID={testID}
        hitSlop={8}
        style={styles.control}
        items={filtersList.map((filter) => ({
          title: filter.title,
          isSelected: isSelected(filter),
          onPress: () => choose(filter),
        }))}
      >
        <AppText style={bodySemiBold}>
          {selectedFilter.title || translationFn(textKeys.all)}
        </AppText>
        <Icon name="keyboardArrowDown" size={20} />
      </PopupMenu>
    </View>
  );
}

/**
 * `flex-start` keeps the row as wide as its content where a column would stretch it.
 */
const filterMenuStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
    control: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      padding: 8,
      borderRadius: 10,
      backgroundColor: colors.backgroundThemeSecondary,
    },
  }),
);
