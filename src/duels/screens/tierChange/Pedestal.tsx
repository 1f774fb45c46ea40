import { Ellipse, Path, Svg } from '@/widgets/svg/svg';

/** What the badge stands on. */
export const Pedestal = () => (
  <Svg width={157} height={43} viewBox="0 0 157 43">
    <Ellipse cx={78.5} cy={27} rx={78.5} ry={16} fill="#000000" fillOpacity={0.2} />
    <Path d="M6 14V24C6 42 151 42 151 24V14Z" fill="#FFFFFF" fillOpacity={0.45} />
    <Ellipse cx={78.5} cy={14} rx={72.5} ry={13} fill="#FFFFFF" fillOpacity={0.75} />
    <Ellipse cx={78.5} cy={14} rx={54} ry={9} fill="#FFFFFF" />
  </Svg>
);
