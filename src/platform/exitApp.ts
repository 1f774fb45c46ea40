import { BackHandler } from 'react-native';

/** Ends the app on Android. iOS lets no app end itself: there it does nothing. */
export const exitApp = (): void => BackHandler.exitApp();
