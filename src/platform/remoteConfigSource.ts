import {
  activate,
  fetchAndActivate,
  getRemoteConfig,
  getString,
  setCustomSignals,
} from '@react-native-firebase/remote-config';

let fetchedFor: string | undefined;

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
   * Resolves with true when it took new values; rejects when the fetch fails. By themselves the operators'
   * conditions see only the phone's language: the signal tells that of the app.
   */
  async fetchAndActivate(language: string): Promise<boolean> {
    const config = getRemoteConfig();
    // Without it the values still come.
    await setCustomSignals(config, { language }).catch(() => undefined);
    const { minimumFetchIntervalMillis, fetchTimeoutMillis } = config.settings;
    const hasChanged = fetchedFor !== undefined && fetchedFor !== language;
    // Those of the other language would count as fresh for half a day.
    if (hasChanged) config.settings = { minimumFetchIntervalMillis: 0, fetchTimeoutMillis };
    try {
      const isNew = await fetchAndActivate(config);
      fetchedFor = language;
      return isNew;
    } finally {
      if (hasChanged) config.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis };
    }
  },

  /** The empty text for a key that is not set. */
  value: (key: string): string => getString(getRemoteConfig(), key),

  setFetchTimeout(milliseconds: number): void {
    const config = getRemoteConfig();
    const { minimumFetchIntervalMillis } = config.settings;
    // Not all of the old settings: they hold the time under a second name, which would win.
    config.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: milliseconds };
  },
};
