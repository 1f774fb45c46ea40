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

/** Takes away all that the app and the device hold of a player: the next one finds nothing of it. */
export async function forgetPlayer(): Promise<void> {
  clearPlayerData();
  const userId = appState.get().userDeviceMetaInfo?.userId;
  if (userId) {
    await credentials
      .forget(userId)
      .catch((error) => logger.error('ERROR ::: found in forgetPlayer', error));
  }
  await storageService.removeUserInfo();
  await storageService.removePassInfo();
  await storageService.removeUserActionBasedInfo();
}
