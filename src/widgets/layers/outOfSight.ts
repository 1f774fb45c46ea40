import type { ViewStyle } from 'react-native';

/** Not `display: none`: a phone takes such views down, and what was typed in them is gone. */
export const outOfSight: ViewStyle = { opacity: 0, pointerEvents: 'none' };
