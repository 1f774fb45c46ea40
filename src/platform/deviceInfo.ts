/*
 * Tells which phone and which build of the app is running: the plain facts are read once as the
 * module loads, the device id and user agent at each call.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

const modelId: string = Device.modelId ?? Device.designName ?? 'phone';

async function readDeviceId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  // Where iOS gives null, the model stands in, and phones of one model then share an id.
  return (await Application.getIosIdForVendorAsync()) ?? modelId;
}

export const deviceInfo = {
  platformName: (Platform.OS === 'ios' ? 'ios' : 'android') as 'android' | 'ios',
  modelId,
  versionName: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  readDeviceId,
  readUserAgent: (): Promise<string | null> => Constants.getWebViewUserAgentAsync(),
};
