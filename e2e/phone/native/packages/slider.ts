import { isIOS } from '../host';
import type { PackageFake } from '../modules';

/** Android's own slider is as high as its thumb, unless the style says otherwise. */
const THUMB = 20;

export const slider: PackageFake = {
  views: { RNCSlider: isIOS ? {} : { measure: () => (width) => ({ width, height: THUMB }) } },
};
