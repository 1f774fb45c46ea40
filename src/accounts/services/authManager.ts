import { conditionalString } from '@/core/config/conditionalString';
import { serverClock } from '@/core/kit/serverClock';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { untilAnswered } from '@/core/services/askAgain';
import { clearPlayerShelves } from '@/core/services/playerShelf';
import { samePlayer } from '@/core/services/samePlayer';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { storageService } from '@/core/services/storage';
import { zelkService } from '@/wallet/services/zelkService';
import { changePlayer, forgetPlayer, readRemembered } from './forgetPlayer';
import { signOuts } from './signOuts';

const { success, promotionalZelksAlreadyClaimed } = conditionalString;
const claimed: readonly string[] = [success, promotionalZelksAlreadyClaimed];

/** What several screens share around the signed-in player. */
export const authManager = {
  async setMixpanelUserIdentity(): Promise<void> {
    const player = appState.getUser();
    if (!player) return;
    await analytics.assignIdentity(player.userId);
    analytics.setUserProfile({
      lastLogin: new Date(serverClock.now()),
      $avatar: player.profilePhoto?.imageUrl ?? '',
      $name: player.name,
      $gender: player.gender ?? '',
    });
  },

  /** Asks for the Zelks that every player gets as a welcome, until the service has answered. */
  async claimPromotionZelks(): Promise<void> {
    const { getDataFromUserActionBasedInfo, setDataInUserActionBasedInfo } = storageService;
    if (await getDataFromUserActionBasedInfo('isPromotionZelkClaimed', false)) return;
    const isWanted = samePlayer();
    const reply = await untilAnswered(zelkService.postClaimPromotionZelks);
    // By the time of the answer another player may have signed in, who has not claimed the Zelks.
    if (reply && claimed.includes(reply.status) && isWanted()) {
      await setDataInUserActionBasedInfo('isPromotionZelkClaimed', true);
    }
  },

  /** Signs out on this device, whatever the service says to it. Nobody waits for its answer. */
  logout: (): Promise<void> =>
    changePlayer(async () => {
      const player = appState.getUser();
      const tellService = player && signOuts.begin(player);
      await leaveDevice();
      tellService?.();
    }),

  /** For an account that is gone: the service knows nobody who could sign out. */
  leaveDeletedAccount: (userId: string): Promise<void> =>
    changePlayer(async () => {
      await leaveDevice();
      await clearPlayerShelves(userId);
    }),
};

async function leaveDevice() {
  const userId = appState.getUser()?.userId ?? appState.get().userDeviceMetaInfo?.userId;
  analytics.resetIdentity();
  await forgetPlayer(userId);
  // Last: as long as it names the player, an app that was closed halfway knows whose things are left.
  if ((await readRemembered()) === userId) {
    await saveDeviceMetaInfo({ userId: undefined, hasUserSignInWithGoogle: undefined });
  }
}
