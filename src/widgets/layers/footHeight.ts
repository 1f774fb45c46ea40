import { createSignal } from '@/core/kit/createSignal';

/** Of the bar with buttons at the foot of the screen, while there is one. Short messages stay above. */
export const footHeight = createSignal(0);
