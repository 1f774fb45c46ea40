import { useOnVisit } from '@/core/navigation/useOnVisit';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { refreshLifelineCount } from '../services/refreshLifelineCount';

/** How many lifelines the player owns, once the service has told; each visit to the screen asks it anew. */
export function useLifelineCount(): number | undefined {
  useOnVisit(() => void refreshLifelineCount());
  return useSlice(passSlice, ({ lifelineCountInfo }) => lifelineCountInfo.availableLifelineCount);
}
