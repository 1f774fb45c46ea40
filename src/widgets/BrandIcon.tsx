import { useId } from 'react';
import { brandMarks } from '@/assets/brandMarks';
import { Defs, G, LinearGradient, Path, Stop, Svg } from './svg/svg';

type Props = {
  name: keyof typeof brandMarks;
  size?: number;
  /** For a mark that its maker draws in black or white, as the ground asks. */
  color?: string;
};

/** Another maker's mark, in its own colours, for the button that leads there. */
export function BrandIcon({ name, size = 24, color }: Props) {
  const id = useId();
  const { viewBox, shapes } = brandMarks[name];
  return (
    <Svg width={size} height={size} viewBox={viewBox}>
      {shapes.map(({ d, fill }, at) =>
        typeof fill === 'string' ? (
          <Path key={at} d={d} fill={color ?? fill} />
        ) : (
          <G key={at}>
            <Defs>
              <LinearGradient id={`${id}${at}`} x1="0%" y1="0%" x2="0%" y2="100%">
                <Stop offset="0%" stopColor={fill[0]} />
                <Stop offset="100%" stopColor={fill[1]} />
              </LinearGradient>
            </Defs>
            <Path d={d} fill={`url(#${id}${at})`} />
          </G>
        ),
      )}
    </Svg>
  );
}
