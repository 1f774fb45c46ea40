import type { MetaSdkLogEvent } from '@/core/config/metaSdkLogEvents';
import type { MixpanelEvent } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { tellFailure } from '@/core/services/tellFailure';
import type { SignedInUser } from '@/identity/services/accountService';

type Attempt = {
  /** Counted while the player is still a visitor. */
  event: MixpanelEvent;
  properties: object;
  accepted: MetaSdkLogEvent;
  failed: MetaSdkLogEvent;
  /** What the player gave, for the count of failures. */
  given: object;
  /** Shown when the service has said no. */
  refusal: string;
};

/** Counts a sign-in or a sign-up, and says what went wrong. Resolves with the player's record, if any. */
export function acceptSignIn(
  reply: ApiResponse<SignedInUser>,
  { event, properties, accepted, failed, given, refusal }: Attempt,
): SignedInUser | undefined {
  if (reply.status === statusString.success && reply.data?.userId) {
    analytics.trackEvent(event, { ...properties });
    advertiserEvents.logEvent(accepted, [{ userInfo: reply.data }]);
    return reply.data;
  }
  tellFailure(reply, refusal);
  // Silence of the service is not counted as a refusal.
  if (hasAnswered(reply)) advertiserEvents.logEvent(failed, [{ userInfo: given }]);
  return undefined;
}
