/*
 * Draws an hourglass with a translated caption below it, both in the colour the caller passes, so
 * it fits any ground without reading the theme.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { AppText } from './AppText';
import { Circle, Path, Svg } from './svg/svg';

/** An hourglass in one colour, for what is not there yet. */
export function ComingSoon({ color }: { color: string }) {
  const { translationFn } = useCustomTranslation();
  // Shared by the outlines. fill has to be 'none' because a path is otherwise filled in black; the
  // sand and the dots set a fill of their own instead.
  const line = {
    fill: 'none',
    stroke: color,
    strokeWidth: 4,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  // The drawing's 200 by 150 units are shown at 240 by 180, the same proportions, so everything
  // grows by 1.2 and a stroke of 4 comes out 4.8 wide.
  return (
    <View style={styles.box}>
      <Svg width={240} height={180} viewBox="0 0 200 150">
        <Path {...line} d="M68 20H132M68 130H132" />
        <Path {...line} d="M76 20V40C76 58 92 64 92 75S76 92 76 110V130" />
        <Path {...line} d="M124 20V40C124 58 108 64 108 75S124 92 124 110V130" />
        <Path d="M84 44H116C114 54 102 60 100 70 98 60 86 54 84 44Z" fill={color} />
        <Path d="M82 126C82 112 94 106 100 98 106 106 118 112 118 126Z" fill={color} />
        <Circle cx={100} cy={84} r={2.5} fill={color} />
        <Path {...line} d="M30 52V64M24 58H36M170 88V100M164 94H176" strokeOpacity={0.6} />
        <Circle cx={44} cy={104} r={4} fill={color} fillOpacity={0.6} />
        <Circle cx={160} cy={42} r={4} fill={color} fillOpacity={0.6} />
      </Svg>
      <AppText style={[styles.text, { color }]}>{translationFn(textKeys.comingSoon)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16 },
  text: { fontFamily: 'Urbanist-ExtraBold', fontSize: 28, textAlign: 'center' },
});
