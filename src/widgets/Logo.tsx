/*
 * Draws a stroked path and a filled circle on a grid of 64 units, scaled to the size asked for,
 * stroke width included.
 */
import { logo } from '@/assets/logo';
import { useColors } from '@/core/theme/useColors';
import { Circle, Path, Svg } from './svg/svg';

type Props = { size?: number; color?: string };

/** The product's mark, in one colour. */
export function Logo({ size = 36, color }: Props) {
  const { logoSecondary } = useColors();
  // The theme's colour counts only where none is given; `LogoLoader`, for one, passes its own.
  const ink = color ?? logoSecondary;
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64">
      <Path
        d={logo.arms}
        fill="none"
        stroke={ink}
        strokeWidth={logo.armWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle {...logo.head} fill={ink} />
    </Svg>
  );
}
