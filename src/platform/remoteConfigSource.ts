import { fetchAndActivate, getRemoteConfig, getString } from '@react-native-firebase/remote-config';

/** Values that the operators change without a new build. The last ones activated stay readable offline. */
export const remoteConfigSource = {
  /** Resolves with true when it took new values; rejects when the fetch fails. */
  fetchAndActivate: (): Promise<boolean> => fetchAndActivate(getRemoteConfig()),

  /** The empty text for a key that is not set. */
  value: (key: string): string => getString(getRemoteConfig(), key),

  setFetchTimeout(milliseconds: number): void {
    const config = getRemoteConfig();
    config.settings = { ...config.settings, fetchTimeoutMillis: milliseconds };
  },
};
