import { keyValueStore } from '@/platform/keyValueStore';
import { storage, storageService } from './storage';

const { getDataFromUserActionBasedInfo, setDataInUserActionBasedInfo } = storageService;

beforeEach(() => storageService.removeUserActionBasedInfo());
afterEach(() => jest.restoreAllMocks());

test('what is damaged, absent or out of reach reads as null', async () => {
  await keyValueStore.setItem('damaged', '{"a":');
  expect(await storage.getItem('damaged')).toBeNull();
  expect(await storage.getItem('never written')).toBeNull();
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('broken'));
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('full'));
  expect(await storage.getItem('damaged')).toBeNull();
  expect(await storage.setItem('a', 1)).toEqual({ status: 'failure' });
});

test('flags that change at the same time are all kept', async () => {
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
