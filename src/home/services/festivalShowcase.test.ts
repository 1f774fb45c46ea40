/*
 * Checks that the festival is looked up only once the landing is open, and that subscribers hear
 * of the result.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { remoteConfig } from '@/core/services/remoteConfig';
import { festivalShowcase } from './festivalShowcase';

const festival = {
  id: 'festival',
  url: '/festival.riv',
  startDate: '2020-01-01T00:00:00Z',
  endDate: '2099-01-01T00:00:00Z',
};

test('a festival that is due covers a landing that was built before the device was read', async () => {
  // With the landing merely preloaded, `get` must not look yet: the lookup happens once, so this
  // empty value would stand for good.
  const values = jest.spyOn(remoteConfig, 'getObject').mockReturnValue({});
  navigation.preload(routes.home, {});
  expect(festivalShowcase.get()).toBeUndefined();

  values.mockReturnValue(festival);
  appState.set({ userDeviceMetaInfo: { festivalShowcased: { id: festival.id, count: 1 } } });
  navigation.replace(routes.home);
  const told = new Promise<void>((resolve) => void festivalShowcase.subscribe(resolve));
  // This call starts the lookup, but `decide` is asynchronous, so the answer is not there yet.
  expect(festivalShowcase.get()).toBeUndefined();
  await told;
  expect(festivalShowcase.get()).toEqual(festival);
});
