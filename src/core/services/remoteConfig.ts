import { useSyncExternalStore } from 'react';
import { REMOTE_CONFIG_KEYS, type RemoteConfigKey } from '@/core/config/remoteConfigKeys';
import { createSignal } from '@/core/kit/createSignal';
import { inOrder } from '@/core/kit/inOrder';
import { withoutEmpties } from '@/core/kit/withoutEmpties';
import { connection } from '@/platform/connection';
import { remoteConfigSource } from '@/platform/remoteConfigSource';
import { appState, type Language } from './appState';
import { logger } from './logger';

const FETCH_TIMEOUT = 2 * 60 * 60 * 1_000;

const getString = (name: RemoteConfigKey): string =>
  remoteConfigSource.value(REMOTE_CONFIG_KEYS[name]);

const activations = createSignal(0);

/** Values in the language of before must not come last. */
const inTurn = inOrder();
/** Of the values that have come, or are on their way. */
let language: Language | undefined;

function followLanguage() {
  if (appState.get().language !== language) void remoteConfig.fetchAndActivateRemoteConfig();
}

/**
 * Values of the operators, as they were activated last. They change shortly after the start, and with the
 * language: services read them when they are needed, and screens follow them with `useRemoteConfig`.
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

  /** For the life of the app. */
  follow(): void {
    followLanguage();
    appState.subscribe(followLanguage);
    connection.onReturn(followLanguage);
  },

  async fetchAndActivateRemoteConfig(): Promise<void> {
    const wanted = appState.get().language;
    language = wanted;
    try {
      const isNew = await inTurn(() => remoteConfigSource.fetchAndActivate(wanted));
      if (isNew) remoteConfigSource.setFetchTimeout(FETCH_TIMEOUT);
      activations.set(activations.get() + 1);
    } catch (error) {
      if (language === wanted) language = undefined;
      logger.logAPI('ERROR ::: found in remoteConfig in fetchAndActivateRemoteConfig', error);
    }
  },

  getString,
  getBoolean: (name: RemoteConfigKey): boolean => /^(1|true|t|yes|y|on)$/i.test(getString(name)),
  getNumber: (name: RemoteConfigKey): number => Number(getString(name)) || 0,

  /** The empty record when there is no value or it is no JSON. */
  getObject<Value extends object>(name: RemoteConfigKey): Partial<Value> {
    try {
      return withoutEmpties(JSON.parse(getString(name) || '{}')) ?? {};
    } catch (error) {
      logger.logAPI(
        'ERROR ::: Error found in useFirebaseRemoteConfigService inside getObject',
        error,
      );
      return {};
    }
  },
};

/** A text, number or yes or no that is read from the operators' values, also when those come late. */
export const useRemoteConfig = <Value extends string | number | boolean>(
  read: () => Value,
): Value => useSyncExternalStore(activations.subscribe, read, read);
