import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { samePlayer } from '@/core/services/samePlayer';
import { replaySignIn } from '@/identity/services/replaySignIn';
import { walletService } from './walletService';

const { success } = statusString;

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
  const isNew = email?.status === success || mobile?.status === success;
  if (isNew && isWanted()) await replaySignIn();
}
