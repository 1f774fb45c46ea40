import { createSignal } from './createSignal';

type Phase = 'closed' | 'open' | 'leaving';

/**
 * What opens and closes a sheet. It can be handed on, and works before the sheet is drawn. `present()`
 * counts at every moment, also while the sheet is still leaving.
 */
export function createBottomSheetRef() {
  const phase = createSignal<Phase>('closed');
  let opening = 0;
  const present = () => {
    if (phase.get() !== 'open') opening += 1;
    phase.set('open');
  };
  const close = () => {
    if (phase.get() === 'open') phase.set('leaving');
  };
  /** How often it was opened: it may be opened anew while it is still leaving. */
  const getOpening = () => opening;
  return { present, dismiss: close, close, phase, getOpening };
}

export type BottomSheetRef = ReturnType<typeof createBottomSheetRef>;
