import { generalSlice } from '@/core/store/general';

/** Changes the balance that is there now. One that could not be read stays unknown. */
export function addZelks(zelks: number): void {
  const { zelkAmount, isZelkAmountKnown } = generalSlice.get();
  if (isZelkAmountKnown) generalSlice.updateZelksAmount(zelkAmount + zelks);
}
