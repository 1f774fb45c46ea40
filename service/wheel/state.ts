import type { Id } from '../core/records';

export const emptyWheel = () => ({
  /** The option that a player's one spin will stop on, drawn when the wheel is first opened. */
  spins: new Map<Id, { optionId: Id; isCredited: boolean }>(),
});
