/*
 * Draws what stands above the arenas and passes the player's choices up through the list's props.
 * The typed code lives here until it is submitted or the field loses focus; only then does it
 * reach the controller and come back as arenaCodeSearched. That value swaps the filter menus for a
 * chip with the code, and pressing the chip ends the search.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/core/navigation/useRoute';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FilterMenu } from '@/widgets/FilterMenu';
import { Icon } from '@/widgets/Icon';
import { getTopLayer } from '@/widgets/layers/topLayer';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { TextField } from '@/widgets/TextField';
import type { ArenaFilters } from '../../services/findArenas';
import type { ArenaListProps } from './ArenaListUI';
import { useArenaFilters } from './useArenaFilters';

/**
 * Caps what can be typed. A shorter code is still passed on as it is.
 */
const CODE_LENGTH = 8;

/** Above the list: setting up an arena, finding one by its code, and the filters. */
export function ArenaListHeader(props: ArenaListProps) {
  const { isPlayer, arenaCodeSearched, selectedFilter, onArenaCodeSearch } = props;
  // Read when the field loses focus, to tell a player who has finished typing from a screen that
  // has been covered.
  const isFocused = useIsFocused();
  const styles = headerStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Kept apart from arenaCodeSearched, so typing alone starts no search, and ending a search
  // leaves the text in the field.
  const [code, setCode] = useState('');
  // The filters are hidden during a code search, which doesn't use them, and from visitors. They
  // also give way once the menu in the bar is set to anything but its "all" option, whose value is
  // the empty string.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <PrimaryButton
          testID="arenaList.create"
          title={translationFn(textKeys.createQuizArena)}
          onPress={props.onCreatePress}
          style={styles.create}
        />
        <View style={styles.half}>
          <TextField
            testID="arenaList.code"
            label={translationFn(textKeys.enterCode).toUpperCase()}
            value={code}
            maxLength={CODE_LENGTH}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="search"
            onChangeText={setCode}
            // Also while a menu is open.
            onSubmitEditing={() => onArenaCodeSearch(code)}
            // Where something else has opened, that has ended it, not the player.
            onBlur={() => isFocused && getTopLayer() === undefined && onArenaCodeSearch(code)}
          />
        </View>
      </View>
      {arenaCodeSearched ? <SearchedCode {...props} /> : null}
      {isPlayer && !arenaCodeSearched && !selectedFilter.arena ? <Filters {...props} /> : null}
    </View>
  );
}

/**
 * The visible chip shows just the code and a cross, so its label adds the word for cancelling, as
 * in 'AB12CD34: Cancel'. The whole chip can be pressed, not only the cross.
 */
function SearchedCode({ arenaCodeSearched, resetSearch }: ArenaListProps) {
  const colors = useColors();
  const styles = headerStyles(colors);
  const { bodyBold, bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.searched}>
      <AppText style={bodySemiBold}>{`${translationFn(textKeys.arenaCode)}:`}</AppText>
      <Tappable
        testID="arenaList.resetSearch"
        label={`${arenaCodeSearched}: ${translationFn(textKeys.cancel)}`}
        onPress={resetSearch}
        style={styles.chip}
      >
        <AppText style={bodyBold}>{arenaCodeSearched}</AppText>
        <Icon name="close" size={18} />
      </Tappable>
    </View>
  );
}

/**
 * Each menu reports its own key alone, so a new fee filter leaves the category as it was once the
 * controller has merged the change.
 */
function Filters({ categories, selectedFilter, onFilterChanged }: ArenaListProps) {
  const styles = headerStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The hook returns three lists. The one that isn't taken here belongs to the menu in the page's
  // bar.
  const { entryFeeFiltersList, filtersList } = useArenaFilters(categories);
  const { pps, qc } = selectedFilter;
  // The chosen option is found by its value: 'zelk' in pps finds the Zelks entry, and '' finds
  // "all". A category that isn't in the list, perhaps because the list has yet to load, falls back
  // to an empty option. The cast is needed because an option's value is a plain string, while pps
  // has a narrower type.
  return (
    <View style={styles.row}>
      <FilterMenu
        testID="arenaList.fee"
        title={translationFn(textKeys.entryFee)}
        filtersList={entryFeeFiltersList}
        selectedFilter={entryFeeFiltersList.find(({ value }) => value === pps) ?? {}}
        onFilterChanged={({ value = '' }) => onFilterChanged({ pps: value as ArenaFilters['pps'] })}
        style={styles.filter}
      />
      <FilterMenu
        testID="arenaList.category"
        filtersList={filtersList}
        selectedFilter={filtersList.find(({ value }) => value === qc) ?? {}}
        onFilterChanged={({ value = '' }) => onFilterChanged({ qc: value })}
        style={styles.filter}
      />
    </View>
  );
}

/**
 * The button and the code field both have flex 1 and so share their row equally. The chip's radius
 * of 22 is half of its minimum height of 44, which gives it round ends.
 */
const headerStyles = stylesFor((colors) =>
  StyleSheet.create({
    header: { ...column, gap: 14, paddingHorizontal: 16, paddingBottom: 16 },
    row: { flexDirection: 'row', gap: 12 },
    half: { flex: 1 },
    create: { flex: 1, minHeight: 56 },
    searched: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 44,
      paddingHorizontal: 16,
      borderRadius: 22,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    // Both menus keep half of the width, however long the chosen word.
    filter: { flex: 1, flexDirection: 'column', alignItems: 'stretch', gap: 4 },
  }),
);
