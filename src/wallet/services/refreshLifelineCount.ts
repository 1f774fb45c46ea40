import { newestOnly } from '@/core/kit/newestOnly';
import { samePlayer } from '@/core/services/samePlayer';
import { passSlice } from '@/core/store/pass';
import { lifelinePackService } from './lifelinePackService';
import { readBalance } from './readBalance';

const ask = newestOnly();

/** Reads the player's stock of lifelines into the store; it stays as it was until the service answers. */
export async function refreshLifelineCount(): Promise<void> {
  const isSame = samePlayer();
  const isNewest = ask();
  await readBalance({
    ask: lifelinePackService.getLifelineCountInfo,
    // An answer from before the last purchase is no longer true.
    isWanted: () => isSame() && isNewest(),
    keep({ data }) {
      if (data?.lifelineCount) passSlice.updateLifelineCountInfo(data.lifelineCount);
    },
  });
}
