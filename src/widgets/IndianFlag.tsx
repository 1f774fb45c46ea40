import { Circle, Rect, Svg } from './svg/svg';

/** Drawn, because not every device has letters for flags. */
export const IndianFlag = () => (
  <Svg width={72} height={48} viewBox="0 0 72 48">
    <Rect width={72} height={48} rx={8} fill="#138808" />
    <Rect width={72} height={24} rx={8} fill="#FF9933" />
    <Rect y={16} width={72} height={16} fill="#FFFFFF" />
    <Circle cx={36} cy={24} r={6.5} fill="none" stroke="#000080" strokeWidth={1.2} />
    <Circle
      cx={36}
      cy={24}
      r={3.2}
      fill="none"
      stroke="#000080"
      strokeWidth={6.4}
      strokeDasharray="0.24 0.598"
    />
  </Svg>
);
