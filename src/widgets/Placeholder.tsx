import { StyleSheet, View, type DimensionValue } from 'react-native';
import { useColors } from '@/core/theme/useColors';

type Props = { width?: DimensionValue; height: DimensionValue; borderRadius?: number };

/** Keeps the place of something that is still on its way. */
export function Placeholder({ width = '100%', height, borderRadius = 15 }: Props) {
  const { fillTertiary } = useColors();
  return (
    <View
      aria-hidden
      style={[styles.box, { width, height, borderRadius, backgroundColor: fillTertiary }]}
    />
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 0 } });
