import { getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics';

export const crashReports = {
  /** Reports an error that the app got over. `where` names the screen and the operation. */
  record(error: unknown, where: string): void {
    const crashlytics = getCrashlytics();
    log(crashlytics, where);
    recordError(crashlytics, error instanceof Error ? error : new Error(String(error)));
  },
};
