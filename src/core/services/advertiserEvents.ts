import type { MetaSdkLogEvent } from '@/core/config/metaSdkLogEvents';
import { withoutSecrets } from '@/core/kit/withoutSecrets';
import { advertiserEvents as sdk } from '@/platform/advertiserEvents';

/** What adverts are measured by; sent by every build. Its own failures stay with it. */
export const advertiserEvents = {
  setAdvertiserTrackingEnabled: (): void => sdk.enableTracking(),
  logEvent: (event: MetaSdkLogEvent, [parameters]: [parameters?: object] = []): void =>
    sdk.log(event, parameters && withoutSecrets({ ...parameters })),
};
