import { useState } from 'react';
import { createSignal } from '@/core/kit/createSignal';

type Phase = 'closed' | 'open' | 'leaving';

/** What opens and closes a sheet. It can be handed on, and works before the sheet is drawn. */
export function createBottomSheetRef() {
  const phase = createSignal<Phase>('closed');
  const close = () => {
    if (phase.get() === 'open') phase.set('leaving');
  };
  return { present: () => phase.set('open'), dismiss: close, close, phase };
}

export type BottomSheetRef = ReturnType<typeof createBottomSheetRef>;

export const useBottomSheetRef = (): BottomSheetRef => useState(createBottomSheetRef)[0];
