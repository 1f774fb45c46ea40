import type { MetaSdkLogEvent } from '@/core/config/metaSdkLogEvents';
import { withoutSecrets } from '@/core/kit/withoutSecrets';
import { advertiserEvents as sdk } from '@/platform/advertiserEvents';

/** Events by which advertisers measure their adverts. Every build sends them. */
export const advertiserEvents = {
  setAdvertiserTrackingEnabled: (): void => sdk.enableTracking(),
  logEvent: (event: MetaSdkLogEvent, [parameters]: [parameters?: object] = []): void =>
    sdk.log(event, parameters && withoutSecrets({ ...parameters })),
};
