import { useWindowDimensions } from 'react-native';

const WIDEST = 560;

/** How wide the content of a page is: as the window, but on a large screen it stays a column. */
export const usePageWidth = () => Math.min(useWindowDimensions().width, WIDEST);
