import { useSyncExternalStore } from 'react';
import { REMOTE_CONFIG_KEYS, type RemoteConfigKey } from '@/core/config/remoteConfigKeys';
import { createSignal } from '@/core/kit/createSignal';
import { withoutNulls } from '@/core/kit/withoutNulls';
import { remoteConfigSource } from '@/platform/remoteConfigSource';
import { appState } from './appState';
import { logger } from './logger';

const FETCH_TIMEOUT = 2 * 60 * 60 * 1_000;

const getString = (name: RemoteConfigKey): string =>
  remoteConfigSource.value(REMOTE_CONFIG_KEYS[name]);

const activations = createSignal(0);

/**
 * Values of the operators, as they were activated last. They change once, shortly after the start:
 * services read them when they are needed, and screens follow them with `useRemoteConfig`.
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
      const isNew = await remoteConfigSource.fetchAndActivate(appState.get().language);
      if (isNew) remoteConfigSource.setFetchTimeout(FETCH_TIMEOUT);
      activations.set(activations.get() + 1);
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
      return withoutNulls(JSON.parse(getString(name) || '{}')) ?? {};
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
