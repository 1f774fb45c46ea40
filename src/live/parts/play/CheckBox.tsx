/*
 * Draws a box that shows whether an option is selected, dark with a tick or light and empty; it
 * holds no state and takes no presses itself.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Icon } from '@/widgets/Icon';

/** Beside the options of a question with several right answers. */
export function CheckBox({ isSelected }: { isSelected: boolean }) {
  const colors = useColors();
  const { nonAdaptableDarkText: dark, nonAdaptableLightText: light } = colors;
  return (
    <View style={[styles.box, { borderColor: isSelected ? dark : light }]}>
      {isSelected ? <Icon name="check" size={18} color={dark} /> : null}
    </View>
  );
}

/**
 * The border counts within the width: 22 less 2 on both sides leaves 18, just the size of the
 * tick.
 */
const styles = StyleSheet.create({
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 6,
  },
});
