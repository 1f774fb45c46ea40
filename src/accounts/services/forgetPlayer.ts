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

/** Takes away all that the app and the device hold of a player: the next one finds nothing of it. */
export async function forgetPlayer(): Promise<void> {
  const userId = appState.get().userDeviceMetaInfo?.userId;
  // The credential goes first: an app closed a moment later must not sign the player in again.
  if (userId) {
    await credentials
      .forget(userId)
      .catch((error) => logger.error('ERROR ::: found in forgetPlayer', error));
  }
  appState.set({ userInfo: null });
  clearPlayerData();
  await Promise.all([
    storageService.removeUserInfo(),
    storageService.removePassInfo(),
    storageService.removeUserActionBasedInfo(),
  ]);
}
