/*
 * Runs `switchAppIcon` against a pretended device icon, while the remembered icon and the pass go
 * through the real storage service and store. Each test sets a pass, calls the function and
 * compares the reported change with the icon.
 */
import { appState } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';
import { passSlice } from '@/core/store/pass';
import { refreshPass } from '@/pass/services/loadPass';
import { appIcon, type AppIconName } from '@/platform/appIcon';
import { switchAppIcon } from './switchAppIcon';

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory refer to this variable.
 */
let mockIcon: AppIconName;
jest.mock('@/platform/appIcon', () => ({
  appIcon: {
    supported: true,
    // Reads the variable at call time, so it sees what `set` or a test has put there.
    get: async () => mockIcon,
    set: jest.fn(async (name) => void (mockIcon = name)),
  },
}));

// Answers without touching the pass, so an ended pass counts as confirmed.
jest.mock('@/pass/services/loadPass', () => ({ refreshPass: jest.fn(async () => true) }));

/**
 * Days from now: 1 is a pass that ends tomorrow, -1 one that ended yesterday.
 */
const setPass = (days: number) =>
  passSlice.setPassData({
    passPurchasedInfo: { validTill: new Date(Date.now() + days * 86_400_000).toISOString() },
  });

// The pass is not reset here, so each test sets its own.
beforeEach(async () => {
  mockIcon = 'AppIcon';
  await storageService.setActiveAppIcon('AppIcon');
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'n' } });
});

test('a new member gets the icon of members, once, and loses it with the pass', async () => {
  setPass(1);
  expect(await switchAppIcon()).toBe('pro');
  expect(mockIcon).toBe('AppIconPro');
  expect(await switchAppIcon()).toBeUndefined();
  setPass(-1);
  expect(await switchAppIcon()).toBe('general');
  expect(mockIcon).toBe('AppIcon');
  expect(await switchAppIcon()).toBeUndefined();
});

test('an icon stays while nobody knows whether the pass was renewed, and when it was', async () => {
  setPass(1);
  await switchAppIcon();
  setPass(-1);
  // `undefined` means that the service gave no answer, which is not enough to take the icon back.
  jest.mocked(refreshPass).mockResolvedValueOnce(undefined);
  expect(await switchAppIcon()).toBeUndefined();
  // The renewal arrives during the refresh, so the second membership check finds a member again.
  jest.mocked(refreshPass).mockImplementationOnce(async () => {
    setPass(1);
    return true;
  });
  expect(await switchAppIcon()).toBeUndefined();
  expect(mockIcon).toBe('AppIconPro');
});

test('a switch that fails is neither kept nor told, and is tried again', async () => {
  setPass(1);
  // `set` fails before the new icon is stored, so the next call still sees a member without the
  // icon.
  jest.mocked(appIcon.set).mockRejectedValueOnce(new Error('refused'));
  expect(await switchAppIcon()).toBeUndefined();
  expect(await storageService.getActiveAppIcon()).toBe('AppIcon');
  expect(await switchAppIcon()).toBe('pro');
});

test('an icon that the app has not given stays', async () => {
  // The remembered icon is still `AppIcon`, so this one was not given by the app.
  mockIcon = 'AppIconPro';
  setPass(-1);
  expect(await switchAppIcon()).toBeUndefined();
});
