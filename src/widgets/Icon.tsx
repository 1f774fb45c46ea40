import { icons, type IconName } from '@/assets/icons';
import { useColors } from '@/core/theme/useColors';
import { Path, Svg } from './svg/svg';

type Props = { name: IconName; size?: number; color?: string };

/** A control's drawing, in the colour of icons unless another is given. */
export function Icon({ name, size = 24, color }: Props) {
  const { iconsPrimary } = useColors();
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path d={icons[name]} fill={color ?? iconsPrimary} />
    </Svg>
  );
}
