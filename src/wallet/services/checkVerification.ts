import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { samePlayer } from '@/core/services/samePlayer';
import { replaySignIn } from '@/identity/services/replaySignIn';
import { walletService } from './walletService';

/**
 * The player may have verified an address or a number elsewhere: by the link in a mail, or on another device.
 * The service's own record says which.
 */
export async function checkVerification(): Promise<void> {
  const { email: address, emailVerified, mobileNumber } = appState.getUser() ?? {};
  const isWanted = samePlayer();
  const [email, mobile] = await Promise.all([
    emailVerified && address ? undefined : walletService.checkEmailVerificationStatus(),
    mobileNumber ? undefined : walletService.checkMobileVerificationStatus(),
  ]);
  const isEmailNew = email?.status === statusString.success;
  const isMobileNew = mobile?.status === statusString.success;
  if (!isWanted() || !(isEmailNew || isMobileNew)) return;
  if ((await replaySignIn()) === 'signedIn') return;
  const user = appState.getUser();
  if (!user || !isWanted()) return;
  appState.set({
    userInfo: {
      ...user,
      emailVerified: user.emailVerified || isEmailNew,
      mobileNumberVerified: user.mobileNumberVerified || isMobileNew,
    },
  });
}
