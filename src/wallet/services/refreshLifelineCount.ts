import { passSlice } from '@/core/store/pass';
import { ownReader } from './ownReader';
import { lifelinePackService } from './lifelinePackService';

/** Reads the player's stock of lifelines into the store; it stays as it was until the service answers. */
export const refreshLifelineCount = ownReader(
  () => lifelinePackService.getLifelineCountInfo(),
  ({ data }) => {
    if (data?.lifelineCount) passSlice.updateLifelineCountInfo(data.lifelineCount);
  },
);
