import { inOrder } from '@/core/kit/inOrder';
import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { quizzesSlice } from '@/core/store/quizzes';
import { credentials } from '@/identity/services/credentials';

/** Takes away all that the running app holds of a player. */
export function clearPlayerData(): void {
  quizzesSlice.clearAllQuizzesData();
  generalSlice.clearGeneralData();
  passSlice.clearPassData();
}

/** Sign-ins and sign-outs take turns: the app shows the player whom the device remembers. */
export const changePlayer = inOrder();

/** The player whom the next start signs in; another tab of the browser may have changed that. */
export const readRemembered = async () => (await storageService.getUserDeviceMetaInfo())?.userId;

/**
 * Takes away all that the app and the device hold of a player: the next one finds nothing of it. What
 * another tab keeps for somebody else stays.
 */
export async function forgetPlayer(userId: string | undefined): Promise<void> {
  // The credential goes first: an app closed a moment later must not sign the player in again.
  if (userId) {
    await credentials
      .forget(userId)
      .catch((error) => logger.error('ERROR ::: found in forgetPlayer', error));
  }
  appState.set({ userInfo: null });
  clearPlayerData();
  const remembered = await readRemembered();
  if (remembered && remembered !== userId) return;
  await Promise.all([
    storageService.removeUserInfo(),
    storageService.removePassInfo(),
    storageService.removeUserActionBasedInfo(),
  ]);
}
