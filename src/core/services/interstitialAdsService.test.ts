import { act, renderHook } from '@testing-library/react-native';
import { createAdvert, type AdvertEvent } from '@/platform/createAdvert';
import { useGoogleAdsMobInterstitialAdsService } from './interstitialAdsService';
import { remoteConfig } from './remoteConfig';

jest.mock('@/platform/createAdvert', () => ({ createAdvert: jest.fn() }));
jest.mock('./remoteConfig', () => ({ remoteConfig: { getBoolean: jest.fn(() => true) } }));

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

test.each<AdvertEvent>([{ type: 'opened' }, { type: 'failed', error: 'no advert' }])(
  'a caller waits from the request until the advert has %p',
  (end) => {
    const { result } = renderHook(useGoogleAdsMobInterstitialAdsService);
    act(() => void expect(result.current.loadInterstitialAds()).toBe(true));
    expect(result.current.loaded).toBe(false);
    act(() => tell({ type: 'loaded' }));
    expect(advert.show).toHaveBeenCalled();
    expect(result.current.loaded).toBe(false);
    act(() => tell(end));
    expect(result.current.loaded).toBe(true);
  },
);

test('with adverts switched off nobody waits', () => {
  jest.mocked(remoteConfig.getBoolean).mockReturnValue(false);
  const { result } = renderHook(useGoogleAdsMobInterstitialAdsService);
  expect(result.current.loadInterstitialAds()).toBe(false);
  expect(result.current.loaded).toBe(true);
});
