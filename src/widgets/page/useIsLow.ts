import { useWindowDimensions } from 'react-native';
import { useInsets } from '@/platform/Insets';

/** Whether the window is so low that a screen has to save room. */
export function useIsLow(): boolean {
  const { top, bottom } = useInsets();
  return useWindowDimensions().height - top - bottom < 700;
}
