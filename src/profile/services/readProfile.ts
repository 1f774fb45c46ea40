import { keepSame } from '@/core/kit/keepSame';
import { appState } from '@/core/services/appState';
import { countWrites, type ApiResponse } from '@/core/services/http';
import { profileService, type ProfileInfo } from './profileService';

/**
 * What the player has told of themselves. Their name and face may have been changed on another phone: then the
 * whole app shows the new ones.
 */
export async function readProfile(userId: string): Promise<ApiResponse<ProfileInfo>> {
  const writes = countWrites();
  const reply = await profileService.getProfileDetail(userId);
  // The player may have changed it here while it was read.
  if (writes !== countWrites()) return readProfile(userId);
  const user = appState.getUser();
  if (!reply.data || user?.userId !== userId) return reply;
  const { name, email, gender, profilePhoto, profileThumbnailPhoto } = { ...user, ...reply.data };
  const userInfo = { ...user, name, email, gender, profilePhoto, profileThumbnailPhoto };
  if (keepSame(user, userInfo) !== user) appState.set({ userInfo });
  return reply;
}
