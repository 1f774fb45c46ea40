/*
 * Draws one labelled line of a form whose control opens a popup menu. The caller owns the value:
 * the options and the current choice come in, a press on an item reports its value through
 * onChoose, and the new choice shows once the caller passes it back. The same small picture helper
 * serves the menu's items and the closed control.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { PopupMenu } from '@/widgets/PopupMenu';

/**
 * The type of the value is left open, so a caller gets back exactly the type that its options
 * hold.
 */
export type FieldOption<Value> = {
  value: Value;
  title: string;
  description?: string;
  picture?: ImageSourcePropType;
};

type Props<Value> = {
  label: string;
  options: readonly FieldOption<Value>[];
  /** The current choice. It need not be among the options. */
  chosen: Omit<FieldOption<Value>, 'description'>;
  /**
   * Called for a press on the current choice too, so it has to bear the same value twice.
   */
  onChoose: (value: Value) => void;
  testID: string;
};

/** A line of the form whose value is chosen from a menu. */
export function ArenaCreateMenuField<Value>(props: Props<Value>) {
  const { label, options, chosen, onChoose, testID } = props;
  const colors = useColors();
  const styles = menuFieldStyles(colors);
  const { bodySemiBold, bodyBold } = textStyles(colors);
  // Without a picture the result is undefined, and the title moves to the start of the control.
  const draw = (picture: ImageSourcePropType | undefined) =>
    picture ? <Picture source={picture} resizeMode="contain" style={styles.picture} /> : undefined;
  // The menu's label joins the line's label and the chosen title, as in "Fee: Cash", so the
  // control makes sense without the text beside it.
  return (
    <View style={styles.row}>
      <AppText style={[bodyBold, styles.label]}>{label}</AppText>
      <PopupMenu
        testID={testID}
        label={`${label}: ${chosen.title}`}
        style={styles.control}
        items={options.map(({ value, title, description, picture }) => ({
          title,
          description,
          icon: draw(picture),
          isSelected: value === chosen.value,
          // The item that counts as selected is found by strict equality, so values that are
          // objects must be the same object as the chosen one.
          onPress: () => onChoose(value),
        }))}
      >
        {draw(chosen.picture)}
        <AppText numberOfLines={1} style={[bodySemiBold, styles.value]}>
          {chosen.title}
        </AppText>
        <Icon name="keyboardArrowDown" size={20} />
      </PopupMenu>
    </View>
  );
}

/**
 * The control has a fixed width of 180, so the label is what shrinks on a narrow screen. The value
 * takes the space between picture and arrow, and a long title stays on one line.
 */
const menuFieldStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    label: { flexShrink: 1 },
    control: {
      width: 180,
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 14,
      borderRadius: 15,
      backgroundColor: colors.fillTertiary,
    },
    value: { flex: 1 },
    picture: { width: 24, height: 24 },
  }),
);
