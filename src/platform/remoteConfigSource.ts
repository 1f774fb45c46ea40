import {
  activate,
  fetchAndActivate,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config';

/** Values that the operators change without a new build. The last ones activated stay readable offline. */
export const remoteConfigSource = {
  /**
   * Brings the values of an earlier start: until a call has answered there are none. Not by
   * `ensureInitialized`, which on Android fetches as well and holds up every other native module
   * for as long.
   */
  async restore(): Promise<void> {
    await activate(getRemoteConfig());
  },

  /**
   * Resolves with true when it took new values; rejects when the fetch fails. The operators' conditions
   * see the phone's language, not the app's.
   */
  fetchAndActivate: (_language: string): Promise<boolean> => fetchAndActivate(getRemoteConfig()),

  /** The empty text for a key that is not set. */
  value: (key: string): string => getString(getRemoteConfig(), key),

  setFetchTimeout(milliseconds: number): void {
    const config = getRemoteConfig();
    const { minimumFetchIntervalMillis } = config.settings;
    // Not all of the old settings: they hold the time under a second name, which would win.
    config.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: milliseconds };
  },
};
