import { useState } from 'react';
import { findAmountFault, typeAmount, type Limits } from '../../rules/amount';

/** An amount that the player types, and what is wrong with it, also before the first key. */
export function useAmount(start: number, limits: Limits) {
  const [text, setText] = useState(String(start));
  const amount = Number(text);
  return {
    text,
    amount,
    fault: findAmountFault(amount, limits),
    type: (typed: string) => setText((earlier) => typeAmount(earlier, typed)),
  };
}

export type Amount = ReturnType<typeof useAmount>;
