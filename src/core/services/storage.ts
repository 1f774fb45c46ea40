import { appConfig } from '@/core/config/appConfig';
import { statusString } from '@/core/config/statusString';
import { inOrder } from '@/core/kit/inOrder';
import { keyValueStore } from '@/platform/keyValueStore';
import { appState, type UserDeviceMetaInfo, type UserInfo } from './appState';
import { logger } from './logger';
import type { PassInfo } from './records/pass';

/** One-time flags and small values of the player on this device. */
export type UserActions = {
  /** Milliseconds since the epoch. */
  showUpdateModalAfter: number;
  isPromotionZelkClaimed: boolean;
  hasUserClosedHomeRenewPassBanner: boolean;
  /** An older place of the device's setting of that name. */
  festivalShowcased: UserDeviceMetaInfo['festivalShowcased'];
  hasUserSeenWhatsNewLeagueFeature: boolean;
  hasUserSeenWhatsNewLifelineFeature: boolean;
  hasUserSeenWhatsNewKnockoutFeature: boolean;
  hasUserSeenWhatsNewFFFFeature: boolean;
  hasUserSeenWhatsNewKBCFeature: boolean;
  hasUserSeenWhatsNewChallengeFeature: boolean;
  hasUserSeenWhatsNewArenaFeature: boolean;
  hasUserSeenWhatsAppCommunityFeature: boolean;
  hasUserSeenHintOfTheDayFeature: boolean;
  hasUserSeenFFFBanner: boolean;
  hasUserSeenKBCBanner: boolean;
  hasUserSeenSscBanner: boolean;
  hasUserMutedFFF: boolean;
  hasUserMutedKBC: boolean;
  lastSeenVNR: number;
  /** JSON text. */
  userSelectedChallengeAvatar: string;
  /** An older place of the player's choice: see playerShelf. */
  isUserOnline: boolean;
};

type Outcome = { status: 'success' | 'failure' };
type StoredUser = Omit<UserInfo, 'token'>;

/**
 * What the phone has not taken, because it is full, counts all the same until the app ends: an older record
 * must not be read in its place. null: removed.
 */
const unstored = new Map<string, string | null>();

async function keep(key: string, text: string | null): Promise<Outcome> {
  try {
    await (text === null ? keyValueStore.removeItem(key) : keyValueStore.setItem(key, text));
    unstored.delete(key);
    return { status: statusString.success };
  } catch (error) {
    logger.log(`ERROR: error in keeping ${key} in async storage`, error);
    unstored.set(key, text);
    return { status: statusString.failure };
  }
}

/** Records on the device as JSON. Nothing rejects: what cannot be read is null. */
export const storage = {
  setItem: (key: string, value: unknown) => keep(key, JSON.stringify(value)),

  async getItem<Value>(key: string): Promise<Value | null> {
    try {
      const text = unstored.has(key) ? unstored.get(key) : await keyValueStore.getItem(key);
      return text ? JSON.parse(text) : null;
    } catch (error) {
      logger.log('ERROR: error in getting value from async storage', error);
      return null;
    }
  },

  removeItem: (key: string) => keep(key, null),
};

const shelf = <Value>(key: string) => ({
  get: () => storage.getItem<Value>(key),
  set: (value: Value) => storage.setItem(key, value),
  remove: () => storage.removeItem(key),
});

const user = shelf<StoredUser>(appConfig.productName);
const settings = shelf<UserDeviceMetaInfo>(appConfig.userDeviceMetaInfo);
const pass = shelf<PassInfo>(appConfig.passInfo);
const icon = shelf<string>(appConfig.activeAppIcon);
const actions = shelf<Partial<UserActions>>(appConfig.userActionBasedInfo);

// Every change of the map reads it first: one after the other, so that none is lost.
const changeActions = inOrder();

/** Another tab of the browser may have signed somebody else in since: their map is not for this player's flags. */
async function isOwnMap() {
  const known = appState.get().userDeviceMetaInfo;
  return !known || known.userId === (await settings.get())?.userId;
}

/** The question list and progress of a game played before sign-in; only the game knows its form. */
const game = (key: string) => shelf<unknown>(key);
const gtl = game(appConfig.gtlPreloginQuestions);
const tf = game(appConfig.tfPreloginQuestions);
const gtc = game(appConfig.gtcPreloginQuestions);
const gtm = game(appConfig.gtmPreloginQuestions);
const gts = game(appConfig.gtsPreloginQuestions);
const gta = game(appConfig.gtaPreloginQuestions);

export const storageService = {
  getUserInfo: user.get,
  /** Credentials stay in memory and in the phone's secure store. */
  updateUserInfo(userInfo: UserInfo & { password?: string }) {
    const { token, password, ...rest } = userInfo;
    return user.set(rest);
  },
  removeUserInfo: user.remove,

  getUserDeviceMetaInfo: settings.get,
  updateUserDeviceMetaInfo: settings.set,
  removeUserDeviceMetaInfo: settings.remove,

  getPassInfo: pass.get,
  setPassInfo: pass.set,
  removePassInfo: pass.remove,

  getUserActionBasedInfo: () => changeActions(actions.get),
  removeUserActionBasedInfo: () => changeActions(actions.remove),

  async getDataFromUserActionBasedInfo<Key extends keyof UserActions, Default>(
    key: Key,
    fallback: Default,
  ): Promise<UserActions[Key] | Default> {
    const stored = await changeActions(actions.get);
    return stored?.[key] ?? fallback;
  },

  setDataInUserActionBasedInfo: <Key extends keyof UserActions>(
    key: Key,
    value: UserActions[Key],
  ) =>
    changeActions(async () => {
      if (await isOwnMap()) await actions.set({ ...(await actions.get()), [key]: value });
    }),

  removeDataFromUserActionBasedInfo: (key: keyof UserActions) =>
    changeActions(async () => {
      const stored = await actions.get();
      if (stored) await actions.set({ ...stored, [key]: undefined });
    }),

  getPreloginGtlQuestions: gtl.get,
  setPreloginGtlQuestions: gtl.set,
  getPreloginTfQuestions: tf.get,
  setPreloginTfQuestions: tf.set,
  getPreloginGtcQuestions: gtc.get,
  setPreloginGtcQuestions: gtc.set,
  getPreloginGtmQuestions: gtm.get,
  setPreloginGtmQuestions: gtm.set,
  getPreloginGtsQuestions: gts.get,
  setPreloginGtsQuestions: gts.set,
  getPreloginGtaQuestions: gta.get,
  setPreloginGtaQuestions: gta.set,

  getActiveAppIcon: icon.get,
  setActiveAppIcon: icon.set,

  // These answer at once, from the app's own state.
  getUserId: () => appState.getUser()?.userId ?? '',
  getAuthToken: () => appState.getUser()?.token ?? '',
  getLanguage: () => appState.get().userDeviceMetaInfo?.language ?? '',
  getTheme: () => appState.get().userDeviceMetaInfo?.theme ?? '',
};
