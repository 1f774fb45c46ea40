/*
 * Paints the backdrop of the duel poster as one SVG that fills its parent, takes no touches and is
 * hidden from screen readers.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from '@/widgets/svg/svg';

/**
 * Runs from the upper right to the lower left, 100 units past the view box at both ends. It is
 * left open, so that it can be stroked alone and also be continued with `H-200V-100Z` to enclose
 * the left half.
 */
const flash = 'M262 -100L128 944';

/** Two halves that clash along a bright edge, which fades where texts stand. */
export function ArenaGround() {
  const colors = useColors();
  const { shadesNonAdaptablePumpkinOrange: warm, shadesNonAdaptableRoyalBlue: cold } = colors;
  const { shadesGoldYellow: flashing, nonAdaptableLightText: light } = colors;
  // The gradients are found by id, so each instance puts its own prefix before them. `useId` may
  // give characters such as colons, which are removed to keep `url(#…)` readable.
  const id = useId().replace(/\W/g, '');
  // Later shapes cover earlier ones: cold fills everything, then warm covers the left. The edge is
  // 1044 units high, so its stops at 0.34 and 0.66 let it show from about y 255 to 589.
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="xMidYMid slice">
        <Defs>
          <LinearGradient id={`${id}warm`} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor="#5C0F14" />
            <Stop offset={0.5} stopColor={warm} stopOpacity={0.8} />
            <Stop offset={1} stopColor="#3B0F2B" />
          </LinearGradient>
          <LinearGradient id={`${id}cold`} x1={1} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#0A1B52" />
            <Stop offset={0.5} stopColor={cold} />
            <Stop offset={1} stopColor="#090B33" />
          </LinearGradient>
          <LinearGradient id={`${id}flash`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0.34} stopColor={flashing} stopOpacity={0} />
            <Stop offset={0.5} stopColor={flashing} />
            <Stop offset={0.66} stopColor={flashing} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Path d="M-200 -100H600V944H-200Z" fill={`url(#${id}cold)`} />
        <Path d={`${flash}H-200V-100Z`} fill={`url(#${id}warm)`} />
        <Circle cx={60} cy={420} r={170} fill={light} fillOpacity={0.05} />
        <Circle cx={340} cy={430} r={190} fill={light} fillOpacity={0.05} />
        <Path d={flash} fill="none" stroke={`url(#${id}flash)`} strokeWidth={6} />
      </Svg>
    </View>
  );
}
