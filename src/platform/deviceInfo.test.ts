/*
 * Holds the browser's hand-written version name and build number to those in app.json.
 */
import { expo } from '../../app.json';
import { deviceInfo } from './deviceInfo.web';

it('names the version of the app in the browser too', () => {
  expect(deviceInfo.versionName).toBe(expo.version);
  expect(deviceInfo.buildNumber).toBe(String(expo.android.versionCode));
});
