import type { Colors } from '@/core/theme/themes';

/** The colours of the two players. */
export const getMarkColors = ({ labelsRed, labelsGreen }: Colors) => ({
  X: labelsRed,
  O: labelsGreen,
});
