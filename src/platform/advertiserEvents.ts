import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';

/** The advertiser's service takes texts and numbers only, so a record travels as JSON text. */
const flat = (parameters: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(parameters)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [
        name,
        typeof value === 'string' || typeof value === 'number' ? value : JSON.stringify(value),
      ]),
  );

export const advertiserEvents = {
  /** As far as the player allows it: an iPhone asks the first time. */
  enableTracking(): void {
    requestTrackingPermissionsAsync()
      .then(({ granted }) => Settings.setAdvertiserTrackingEnabled(granted))
      .catch(() => undefined);
  },
  log(event: string, parameters?: Record<string, unknown>): void {
    if (parameters) AppEventsLogger.logEvent(event, flat(parameters));
    else AppEventsLogger.logEvent(event);
  },
};
