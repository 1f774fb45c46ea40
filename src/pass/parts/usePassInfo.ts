import { useLoaded } from '@/core/kit/useLoaded';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { findPassOnSale } from '../services/loadPass';

/**
 * The pass on sale, and the player's own as the store has it. Both come with each visit: a purchase uses up
 * an offer, and a friend who joins makes the membership longer.
 */
export function usePassInfo() {
  const passInfo = useSlice(passSlice, (state) => state.passInfo);
  const { value: passesInfo, phase, reload } = useLoaded({ key: 'pass', load: findPassOnSale });
  return { passInfo, passesInfo, phase, reload };
}
