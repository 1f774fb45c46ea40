/*
 * Lays three large, nearly transparent circles over the parent as mere decoration, hidden from
 * screen readers.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Svg } from './svg/svg';

type Props = { color?: string; style?: StyleProp<ViewStyle> };

/** Large circles that hardly show, to enliven a coloured ground. Fills its place. */
export function FaintCircles({ color = '#FFFFFF', style }: Props) {
  // `slice` enlarges the drawing until it covers the place and cuts off the rest; `YMax` keeps the
  // lower edge, where the circles are centred.
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.place, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 400 260" preserveAspectRatio="xMidYMax slice">
        <Circle cx={52} cy={236} r={150} fill={color} fillOpacity={0.08} />
        <Circle cx={330} cy={196} r={118} fill={color} fillOpacity={0.07} />
        <Circle cx={232} cy={290} r={96} fill={color} fillOpacity={0.1} />
      </Svg>
    </View>
  );
}

/**
 * Lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({ place: { pointerEvents: 'none' } });
