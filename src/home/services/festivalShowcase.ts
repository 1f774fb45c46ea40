import { routes } from '@/core/config/routes';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { remoteConfig } from '@/core/services/remoteConfig';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { storageService } from '@/core/services/storage';
import { getShowcaseStep, isFestival, type Festival } from '../rules/festival';

async function decide(info: Festival): Promise<Festival | null> {
  const { userDeviceMetaInfo } = appState.get();
  if (!userDeviceMetaInfo) return null;
  const seen =
    userDeviceMetaInfo.festivalShowcased ??
    (await storageService.getDataFromUserActionBasedInfo('festivalShowcased', undefined));
  const step = getShowcaseStep(info, seen);
  if (step === 'note') void saveDeviceMetaInfo({ festivalShowcased: { id: info.id, count: 1 } });
  return step === 'show' ? info : null;
}

const current = createSignal<Festival | null | undefined>(undefined);
let isLookedFor = false;

/** The landing is built before it opens, when nobody knows yet what the device has kept. */
const isLandingOpen = () => navigation.getRoutes().some(({ name }) => name === routes.home);

/** Read once per start: the landing is built again after each sign-in. */
function lookForFestival() {
  isLookedFor = true;
  const info = remoteConfig.getObject<Festival>('festivalShowcaseInfo');
  if (!isFestival(info)) return current.set(null);
  decide(info).then(current.set, (error) => {
    logger.info('Error processing festival info inside LandingPageController:', error);
    current.set(null);
  });
}

export const festivalShowcase = {
  /** The festival that covers the landing, or null; nothing until that is known. */
  get(): Festival | null | undefined {
    if (!isLookedFor && isLandingOpen()) lookForFestival();
    return current.get();
  },

  subscribe: current.subscribe,

  /** It has been seen to its end, and does not come back. */
  noteSeen: ({ id }: Festival) => void saveDeviceMetaInfo({ festivalShowcased: { id, count: 0 } }),

  close: () => current.set(null),
};
