import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { remoteConfig } from '@/core/services/remoteConfig';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { storageService } from '@/core/services/storage';
import { getShowcaseStep, isFestival, type Festival } from '../rules/festival';

let isDecided = false;

async function findFestival(): Promise<Festival | null> {
  const info = remoteConfig.getObject<Festival>('festivalShowcaseInfo');
  const { userDeviceMetaInfo } = appState.get();
  if (!isFestival(info) || !userDeviceMetaInfo) return null;
  const seen =
    userDeviceMetaInfo.festivalShowcased ??
    (await storageService.getDataFromUserActionBasedInfo('festivalShowcased', undefined));
  const step = getShowcaseStep(info, seen);
  if (step === 'note') void saveDeviceMetaInfo({ festivalShowcased: { id: info.id, count: 1 } });
  return step === 'show' ? info : null;
}

/** The festival that covers the landing, if one does. */
const current = createSignal<Festival | null>(null);

export const festivalShowcase = {
  get: current.get,
  subscribe: current.subscribe,

  /**
   * Looks whether a festival is to be shown, once in the life of the app: the landing begins anew
   * after each sign-in, which is no start.
   */
  async decide(): Promise<void> {
    if (isDecided) return;
    isDecided = true;
    try {
      current.set(await findFestival());
    } catch (error) {
      logger.info('Error processing festival info inside LandingPageController:', error);
    }
  },

  /** It has been seen to its end, and does not come back. */
  noteSeen: ({ id }: Festival) => void saveDeviceMetaInfo({ festivalShowcased: { id, count: 0 } }),

  close: () => current.set(null),
};
