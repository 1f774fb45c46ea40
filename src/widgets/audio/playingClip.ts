import { createSignal } from '@/core/kit/createSignal';

/** Names the one clip of a question or an option that sounds now; empty while none does. */
export const playingClip = createSignal('');
