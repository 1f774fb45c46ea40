import { createSignal } from '@/core/kit/createSignal';

/** The key of the screen on top, while its live quiz is over and the player reads how it went. */
export const endedPlay = createSignal<string | undefined>(undefined);
