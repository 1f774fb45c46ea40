import type { ViewStyle } from 'react-native';

/** Also out of the keyboard's way. */
export const outOfSight: ViewStyle = { display: 'none' };
