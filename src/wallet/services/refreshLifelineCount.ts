import { samePlayer } from '@/core/services/samePlayer';
import { passSlice } from '@/core/store/pass';
import { lifelinePackService } from './lifelinePackService';

/** Reads the player's stock of lifelines into the store; a failed call leaves it as it was. */
export async function refreshLifelineCount(): Promise<void> {
  const isWanted = samePlayer();
  const { data } = await lifelinePackService.getLifelineCountInfo();
  if (data?.lifelineCount && isWanted()) passSlice.updateLifelineCountInfo(data.lifelineCount);
}
