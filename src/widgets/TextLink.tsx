/*
 * Draws a pressable text out of `Tappable` and `AppText`. `disabled`, `style` and `testID` go to
 * the pressable part, while colour and underline go to the text, where they come after the theme's
 * style and so override it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { Tappable } from './Tappable';

type Props = {
  title: string;
  onPress: () => void;
  /**
   * Without one, the theme's primary label colour is used.
   */
  color?: string;
  isUnderlined?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A text that leads elsewhere, below or beside a form's button. */
export function TextLink({ title, onPress, color, isUnderlined, ...link }: Props) {
  const colors = useColors();
  return (
    <Tappable {...link} hitSlop={12} onPress={onPress}>
      <AppText
        style={[
          textStyles(colors).bodySemiBold,
          { color: color ?? colors.labelsPrimary },
          isUnderlined && { textDecorationLine: 'underline' },
        ]}
      >
        {title}
      </AppText>
    </Tappable>
  );
}
