import { useWindowDimensions } from 'react-native';
import { WIDEST } from '@/core/theme/column';

/** How wide the content of a page is: as the window, up to a column. */
export const usePageWidth = () => Math.min(useWindowDimensions().width, WIDEST);
