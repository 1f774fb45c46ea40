import { appState, type UserInfo } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';

/** What the service has said of the signed-in player is in their record from then on, also after a restart. */
export function keepInRecord(news: Partial<UserInfo>): void {
  const user = appState.getUser();
  if (!user) return;
  const userInfo = { ...user, ...news };
  appState.set({ userInfo });
  void storageService.updateUserInfo(userInfo);
}
