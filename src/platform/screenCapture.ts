import { Platform } from 'react-native';

type Capture = typeof import('expo-screen-capture');

function onAndroid(work: (capture: Capture) => Promise<void>) {
  if (Platform.OS !== 'android') return;
  void import('expo-screen-capture').then(work).catch(() => undefined);
}

/** Android only, and without counting: one `allow` lifts the ban, however often it was spoken. */
export const screenCapture = {
  forbid: (): void => onAndroid((capture) => capture.preventScreenCaptureAsync()),
  allow: (): void => onAndroid((capture) => capture.allowScreenCaptureAsync()),
};
