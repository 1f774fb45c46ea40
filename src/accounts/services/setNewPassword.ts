import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { accountService } from '@/identity/services/accountService';

type Request = Parameters<typeof accountService.setNewPassword>[0];

/** The last one that got no answer: it may have counted. */
let unanswered: Request | undefined;

/**
 * The code is used up when the answer to an earlier try got lost. Then the new password opens the account
 * already, and the player has what they wanted.
 */
export async function setNewPassword(request: Request): Promise<ApiResponse> {
  const { mobileNumber: username, password } = request;
  const reply = await accountService.setNewPassword(request);
  const earlier = unanswered;
  unanswered = hasAnswered(reply) ? undefined : request;
  const isRepeat = earlier?.mobileNumber === username && earlier.password === password;
  if (!isRepeat || reply.status === statusString.success || !hasAnswered(reply)) return reply;
  const entered = await accountService.loginAPI({ username, password });
  if (hasAnswered(entered)) return entered.data ? entered : reply;
  unanswered = request;
  return entered;
}
