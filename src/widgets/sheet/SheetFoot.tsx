import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useInsets } from '@/platform/Insets';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The last row of a sheet, on a ground of its own that goes on below the phone's own bar. */
export function SheetFoot({ children, style }: Props) {
  const { bottom } = useInsets();
  return (
    <View style={[{ padding: 16 }, style, { marginBottom: -bottom, paddingBottom: 16 + bottom }]}>
      {children}
    </View>
  );
}
