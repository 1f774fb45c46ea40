import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { accountService } from '@/identity/services/accountService';

/**
 * The code is used up when the answer to an earlier try got lost. Then the new password opens the account
 * already, and the player has what they wanted.
 */
export async function setNewPassword(
  request: Parameters<typeof accountService.setNewPassword>[0],
): Promise<ApiResponse> {
  const reply = await accountService.setNewPassword(request);
  if (reply.status === statusString.success || !hasAnswered(reply)) return reply;
  const { mobileNumber: username, password } = request;
  const entered = await accountService.loginAPI({ username, password });
  return entered.data ? entered : reply;
}
