/*
 * Drives the advert hook with a fake advert whose events the tests send by hand. `ask` mounts the
 * hook under the route that is current at that moment and starts a request; the tests then pass
 * events to `tell` and read whether the caller may go on and what `loaded` says.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { createAdvert, type AdvertEvent } from '@/platform/createAdvert';
import { useGoogleAdsMobInterstitialAdsService } from './interstitialAdsService';
import { remoteConfig } from './remoteConfig';

jest.mock('@/platform/createAdvert', () => ({ createAdvert: jest.fn() }));
jest.mock('./remoteConfig', () => ({ remoteConfig: { getBoolean: jest.fn(() => true) } }));

/**
 * Set when the hook's effect calls `on`, so it reaches the hook only after `ask` has mounted it.
 */
let tell: (event: AdvertEvent) => void;
const advert = {
  load: jest.fn(),
  show: jest.fn(),
  on: (listener: typeof tell) => {
    tell = listener;
    return () => {};
  },
};
jest.mocked(createAdvert).mockReturnValue(advert);

const ask = () => {
  const route = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value: route }, children);
  const { result } = renderHook(useGoogleAdsMobInterstitialAdsService, { wrapper });
  const goOn = jest.fn();
  // Not awaited: the promise stays open until an advert event or the timeout, and `ask` has to
  // return before that.
  act(() => void result.current.loadInterstitialAds().then(goOn));
  return { goOn, isLoaded: () => result.current.loaded };
};

// Clears the recorded calls but keeps the return values, so adverts stay switched on and
// `createAdvert` still gives the fake.
beforeEach(() => jest.clearAllMocks());

test.each<AdvertEvent>([{ type: 'opened' }, { type: 'failed', error: 'no advert' }])(
  'a caller waits from the request until the advert has %p',
  async (end) => {
    const { goOn, isLoaded } = ask();
    expect(isLoaded()).toBe(false);
    act(() => tell({ type: 'loaded' }));
    expect(advert.show).toHaveBeenCalled();
    expect(isLoaded()).toBe(false);
    await act(async () => tell(end));
    expect(isLoaded()).toBe(true);
    expect(goOn).toHaveBeenCalled();
  },
);

test('an advert that does not come is given up, and does not disturb later', async () => {
  jest.useFakeTimers();
  const { goOn, isLoaded } = ask();
  // Exactly the service's patience of 10 000 ms; the fake timers have to be in place before `ask`
  // starts that timeout.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(goOn).toHaveBeenCalled();
  // `loaded` is true again by now, so the late advert is kept for the next request instead of
  // shown.
  act(() => tell({ type: 'loaded' }));
  expect(advert.show).not.toHaveBeenCalled();
  expect(isLoaded()).toBe(true);
  jest.useRealTimers();
});

test('with adverts switched off nobody waits', async () => {
  jest.mocked(remoteConfig.getBoolean).mockReturnValueOnce(false);
  const { goOn, isLoaded } = ask();
  expect(isLoaded()).toBe(true);
  await act(async () => {});
  expect(goOn).toHaveBeenCalled();
});

test('an advert never comes over a screen that the player has gone to meanwhile', async () => {
  const { goOn, isLoaded } = ask();
  act(() => navigation.push(routes.settings));
  // The pushed route has another key than the one the hook was mounted with, so the caller is
  // released and nothing is shown.
  await act(async () => tell({ type: 'loaded' }));
  expect(goOn).toHaveBeenCalled();
  expect(isLoaded()).toBe(true);
  expect(advert.show).not.toHaveBeenCalled();
  navigation.pop();
});
