import { generalSlice } from '@/core/store/general';

/** Changes the balance that is there now. */
export const addZelks = (zelks: number) =>
  generalSlice.updateZelksAmount(generalSlice.get().zelkAmount + zelks);
