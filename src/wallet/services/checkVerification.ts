import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { untilAnswered } from '@/core/services/askAgain';
import type { ApiResponse } from '@/core/services/http';
import { accountService } from '@/identity/services/accountService';
import { keepInRecord } from '@/identity/services/keepInRecord';
import { isUndecided, replaySignIn } from '@/identity/services/replaySignIn';
import { ownReader } from './ownReader';
import { walletService } from './walletService';

const { success } = statusString;

/** Once it is verified, the address comes along: the player may have given another one elsewhere. */
const readEmail = ownReader(
  async () => {
    const reply = await walletService.checkEmailVerificationStatus();
    const user = appState.getUser();
    if (reply.status !== success || !user) return reply as ApiResponse<never>;
    return accountService.resumeSignIn(user);
  },
  ({ data }) => data && keepInRecord({ email: data.email, emailVerified: true }),
);

/** Only a sign-in names the number. */
const readNumber = ownReader(walletService.checkMobileVerificationStatus, ({ status }) => {
  if (status === success) void untilAnswered(replaySignIn, (outcome) => !isUndecided(outcome));
});

/** The player may have verified an address or a number elsewhere: by the link in a mail, or on another device. */
export function checkVerification(): void {
  const { email, emailVerified, mobileNumber } = appState.getUser() ?? {};
  if (!email || !emailVerified) void readEmail();
  if (!mobileNumber) void readNumber();
}
