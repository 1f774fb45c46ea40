import { storedRandomId } from './storedRandomId';

export const deviceInfo = {
  // The service and the texts know two platforms; the browser plays the part of the first.
  platformName: 'android' as 'android' | 'ios',
  modelId: 'browser',
  versionName: '1.0.0',
  buildNumber: '1',
  readDeviceId: async (): Promise<string> => storedRandomId('deviceId'),
  readUserAgent: async (): Promise<string | null> => navigator.userAgent,
};
