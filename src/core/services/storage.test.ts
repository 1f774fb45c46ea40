/*
 * Checks that storage never rejects and that reads reflect the latest change, even when the device
 * could not take it. The flags of storageService share one record, so their tests also rely on
 * changes and reads running one after the other.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { storage, storageService } from './storage';

const { getDataFromUserActionBasedInfo, setDataInUserActionBasedInfo } = storageService;

beforeEach(() => storageService.removeUserActionBasedInfo());
afterEach(() => jest.restoreAllMocks());

test('what is damaged, absent or out of reach reads as null', async () => {
  // The text breaks off in the middle, so JSON.parse throws and getItem has to turn that into
  // null.
  await keyValueStore.setItem('damaged', '{"a":');
  expect(await storage.getItem('damaged')).toBeNull();
  expect(await storage.getItem('never written')).toBeNull();
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('broken'));
  expect(await storage.getItem('damaged')).toBeNull();
});

test('what a full phone does not take counts until the app ends, not the older record', async () => {
  await storage.setItem('orders', ['old']);
  await storage.setItem('gone', 1);
  const full = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('full'));
  jest.spyOn(keyValueStore, 'removeItem').mockRejectedValue(new Error('full'));
  expect(await storage.setItem('orders', ['old', 'new'])).toEqual({ status: 'failure' });
  await storage.removeItem('gone');
  expect(await storage.getItem('orders')).toEqual(['old', 'new']);
  expect(await storage.getItem('gone')).toBeNull();
  // Only writing works again. The next setItem succeeds and clears the entry held in memory, so
  // 'newest' is read from the store itself.
  full.mockRestore();
  await storage.setItem('orders', ['newest']);
  expect(await storage.getItem('orders')).toEqual(['newest']);
});

test('flags that change at the same time are all kept', async () => {
  // Nothing is awaited here: the read below queues behind these four changes. The removed flag is
  // set to undefined, which JSON leaves out.
  void setDataInUserActionBasedInfo('lastSeenVNR', 900);
  void setDataInUserActionBasedInfo('hasUserMutedFFF', false);
  void setDataInUserActionBasedInfo('hasUserMutedKBC', true);
  void storageService.removeDataFromUserActionBasedInfo('hasUserMutedKBC');
  expect(await storageService.getUserActionBasedInfo()).toEqual({
    lastSeenVNR: 900,
    hasUserMutedFFF: false,
  });
});

test('the default stands in for what is absent, not for false', async () => {
  expect(await getDataFromUserActionBasedInfo('showUpdateModalAfter', 0)).toBe(0);
  void setDataInUserActionBasedInfo('hasUserMutedFFF', false);
  expect(await getDataFromUserActionBasedInfo('hasUserMutedFFF', true)).toBe(false);
});

test('the stored player carries no credential', async () => {
  const user = { userId: 'u1', name: 'Asha', firebaseRegistrationToken: 'push' };
  await storageService.updateUserInfo({ ...user, token: 't', password: 'p' });
  expect(await storageService.getUserInfo()).toEqual(user);
});
