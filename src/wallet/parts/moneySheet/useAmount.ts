import { useState } from 'react';
import { findAmountFault, readAmount, type Limits } from '../../rules/amount';

/** An amount that the player types, and what is wrong with it, also before the first key. */
export function useAmount(start: number, limits: Limits) {
  const [text, type] = useState(String(start));
  const amount = readAmount(text, limits);
  return { text, amount, fault: findAmountFault(amount, limits), type };
}

export type Amount = ReturnType<typeof useAmount>;
