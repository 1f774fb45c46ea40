/*
 * Lays out categories as a grid of tiles, which is a radio group when a choice can be made and a
 * plain display otherwise. The outer component works out the state of each tile and draws its
 * frame, and the inner one fills the frame with picture, name, note and tick. No choice is kept
 * here: a press reports the category, and the tile is marked once the caller passes it back as
 * `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import type { CategoryOption } from '../rules/categoryOptions';
import { useCategoryName } from './useCategories';

type Props = {
  categories: readonly CategoryOption[];
  /** Without it they are only shown. */
  onSelect?: (category: string) => void;
  /**
   * The `value` of a category, not its name. Without it no tile is marked.
   */
  selected?: string;
  /** Those that take a press; without it all. */
  open?: readonly string[];
  /** Categories already played: they carry a tick. */
  done?: readonly string[];
  /** A second line. */
  getNote?: (category: string) => string;
  /** Width of the pictures by their height. */
  pictureRatio?: number;
};

/** Categories to look at or to choose one from, three to a row. */
export function CategoryTiles(props: Props) {
  const { categories, onSelect, selected, open, done } = props;
  const styles = categoryTilesStyles(useColors());
  return (
    <View role={onSelect ? 'radiogroup' : undefined} style={styles.tiles}>
      {categories.map((category) => {
        const { value } = category;
        const isDone = done?.includes(value) ?? false;
        // Leaving `open` out closes nothing, while an empty list closes every tile.
        const isClosed = open !== undefined && !open.includes(value);
        const isSelected = value === selected;
        // Later styles win: a tile both selected and closed keeps the border of the selected one
        // but takes the background of the closed one.
        const look = [styles.tile, isSelected && styles.selected, isClosed && styles.closed];
        // The spread carries `getNote` and `pictureRatio` along. The key belongs on the frame
        // around it, which is what the list holds.
        const tile = <Tile {...props} {...{ category, isSelected, isClosed, isDone }} />;
        // Closed tiles look closed here too, though there is nothing to press.
        if (!onSelect) {
          return (
            <View key={value} style={look}>
              {tile}
            </View>
          );
        }
        // The selected tile still takes a press and reports its category again, so `onSelect` must
        // bear a repeat.
        return (
          <Tappable
            key={value}
            role="radio"
            testID={`category.${value}`}
            aria-checked={isSelected}
            disabled={isClosed}
            onPress={() => onSelect(value)}
            style={look}
          >
            {tile}
          </Tappable>
        );
      })}
    </View>
  );
}

type TileProps = Pick<Props, 'getNote' | 'pictureRatio'> & {
  category: CategoryOption;
  isSelected: boolean;
  isClosed: boolean;
  isDone: boolean;
};

/**
 * Returns a fragment, so its parts are laid out by the frame: the words fill the height that is
 * left below the picture, and the tick is placed from the frame's corner.
 */
function Tile(props: TileProps) {
  // At a ratio of 2 a tile 110 wide has a picture 55 high. The box keeps that shape without a
  // picture, so the names in a row start level.
  const { category, isSelected, isClosed, isDone, getNote, pictureRatio = 2 } = props;
  const colors = useColors();
  const styles = categoryTilesStyles(colors);
  const { bodyBold, captionSemiBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { value, imageUrl } = category;
  const name = useCategoryName()(value);
  // False for a tile that is not selected, which a style list skips. It comes last in the list so
  // that its colour wins over those before it, for the name and the note alike.
  const ink = isSelected && styles.selectedText;
  return (
    <>
      <View style={[styles.picture, { aspectRatio: pictureRatio }, isClosed && styles.pale]}>
        {imageUrl ? <Picture source={{ uri: imageUrl }} style={styles.fill} /> : null}
        {imageUrl === '' ? (
          <AppText numberOfLines={2} style={[bodyBold, styles.inPicture]}>
            {name}
          </AppText>
        ) : null}
      </View>
      <View style={styles.words}>
        <AppText numberOfLines={2} style={[captionSemiBold, styles.text, ink]}>
          {name}
        </AppText>
        {getNote ? (
          <AppText style={[captionMedium, labelsSecondary, styles.text, ink]}>
            {getNote(value)}
          </AppText>
        ) : null}
      </View>
      {isDone ? (
        <View style={styles.tick}>
          <Icon name="checkCircle" size={24} color={colors.shadesGreen} />
        </View>
      ) : null}
    </>
  );
}

/**
 * The basis of 30% sets three to a row: at a width of 360 three tiles of 108 and two gaps of 10
 * take 344, and a fourth does not fit. They then grow to about 113 each. The limit of 32% stops a
 * lone tile in the last row at about 115, where it would otherwise fill the row.
 */
const categoryTilesStyles = stylesFor((colors) =>
  StyleSheet.create({
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
    tile: {
      flexBasis: '30%',
      flexGrow: 1,
      maxWidth: '32%',
      minHeight: 103,
      overflow: 'hidden',
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    selected: { borderColor: colors.shadesSaffron, backgroundColor: colors.shadesSaffron },
    selectedText: { color: colors.nonAdaptableDarkText },
    closed: { backgroundColor: colors.fillTertiary },
    picture: {
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.shadesBlueViolet,
    },
    fill: { width: '100%', height: '100%' },
    inPicture: { padding: 4, textAlign: 'center', color: colors.nonAdaptableLightText },
    pale: { opacity: 0.5 },
    words: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 4, paddingVertical: 6 },
    text: { textAlign: 'center' },
    tick: {
      position: 'absolute',
      top: 4,
      right: 4,
      borderRadius: 12,
      backgroundColor: colors.nonAdaptableLightText,
    },
  }),
);
