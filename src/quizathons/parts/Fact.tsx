import { View } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';

type Props = {
  name: string;
  value: string | number;
  /** Aligned to the end of the line. */
  isLast?: boolean;
};

/** A figure or a day under its name, as cards of events show them side by side; nothing without one. */
export function Fact({ name, value, isLast }: Props) {
  const text = textStyles(useColors());
  if (value === '') return null;
  return (
    <View style={isLast && { alignItems: 'flex-end' }}>
      <AppText style={[text.caption2Regular, text.labelsTertiary]}>{name}</AppText>
      <AppText style={[text.captionRegular, text.labelsSecondary]}>{value}</AppText>
    </View>
  );
}
