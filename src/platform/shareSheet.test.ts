/*
 * Checks in which form a link reaches the share library, depending on the app and the system.
 */
import { Platform } from 'react-native';
import Share from 'react-native-share';
import { shareSheet } from './shareSheet';

jest.mock('react-native-share', () => ({ __esModule: true, default: { shareSingle: jest.fn() } }));

/**
 * The `&` matters here: unencoded, it would cut off `version` inside the address that opens
 * Telegram on iPhones.
 */
const url = 'https://vornelle.example/m/q1?action=mcq-detail&version=v1';

test.each([
  ['telegram', 'ios', encodeURIComponent(url)],
  ['telegram', 'android', url],
  ['whatsapp', 'ios', url],
] as const)('the whole link reaches %s on %s', async (app, system, handed) => {
  jest.replaceProperty(Platform, 'OS', system);
  await shareSheet.toApp(app, { message: 'Play with me', url });
  expect(Share.shareSingle).toHaveBeenLastCalledWith(expect.objectContaining({ url: handed }));
});
