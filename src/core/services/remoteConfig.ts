import { REMOTE_CONFIG_KEYS, type RemoteConfigKey } from '@/core/config/remoteConfigKeys';
import { remoteConfigSource } from '@/platform/remoteConfigSource';
import { logger } from './logger';

const FETCH_TIMEOUT = 2 * 60 * 60 * 1_000;

const getString = (name: RemoteConfigKey): string =>
  remoteConfigSource.value(REMOTE_CONFIG_KEYS[name]);

/**
 * Values of the operators, as they were activated last. Each is read when it is needed: they
 * change once, shortly after the start.
 */
export const remoteConfig = {
  /** Before anything is drawn by these values. */
  async restore(): Promise<void> {
    try {
      await remoteConfigSource.restore();
    } catch (error) {
      logger.logAPI('ERROR ::: found in remoteConfig in restore', error);
    }
  },

  async fetchAndActivateRemoteConfig(): Promise<void> {
    try {
      const isNew = await remoteConfigSource.fetchAndActivate();
      if (isNew) remoteConfigSource.setFetchTimeout(FETCH_TIMEOUT);
    } catch (error) {
      logger.logAPI('ERROR ::: found in remoteConfig in fetchAndActivateRemoteConfig', error);
    }
  },

  getString,
  getBoolean: (name: RemoteConfigKey): boolean => /^(1|true|t|yes|y|on)$/i.test(getString(name)),
  getNumber: (name: RemoteConfigKey): number => Number(getString(name)) || 0,

  /** The empty record when there is no value or it is no JSON. */
  getObject<Value extends object>(name: RemoteConfigKey): Partial<Value> {
    try {
      return JSON.parse(getString(name) || '{}') ?? {};
    } catch (error) {
      logger.logAPI(
        'ERROR ::: Error found in useFirebaseRemoteConfigService inside getObject',
        error,
      );
      return {};
    }
  },
};
