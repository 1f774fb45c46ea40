import { Appearance } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';
import { deviceInfo } from '@/platform/deviceInfo';

export type Language = 'en' | 'hi';
export type Photo = { imageId: string; imageUrl: string };

/** The signed-in player as the service returns it at sign-in; it may carry more. */
export type UserInfo = {
  userId: string;
  token: string;
  name: string;
  userName?: string;
  email?: string;
  emailVerified?: boolean;
  mobileNumber?: string;
  mobileNumberVerified?: boolean;
  gender?: 'male' | 'female';
  profilePhoto?: Photo;
  profileThumbnailPhoto?: Photo;
  referralCode?: string;
  isNewUser?: boolean;
  userType?: string;
  firebaseRegistrationToken?: string;
  vnAndroidFirebaseRegistrationToken?: string;
  vnIosFirebaseRegistrationToken?: string;
};

/** Settings of this device, which outlive a sign-out. */
export type UserDeviceMetaInfo = {
  language?: Language;
  isUserChooseLanguageOnStartup?: boolean;
  /** Absent while the app follows the phone's own setting. */
  darkMode?: boolean;
  theme?: string;
  isOnboardingGuidedTourSeen?: boolean;
  festivalShowcased?: { id?: string; count?: number };
  /** As it was the last time: then Home keeps no place for them. */
  hasNoPromotions?: boolean;
  /** Whose sign-in is remembered; the credential itself lies in the phone's secure store. */
  userId?: string;
  hasUserSignInWithGoogle?: boolean;
};

type AppState = {
  /** null: not known yet, or signed out. The empty record: nobody is signed in. */
  userInfo: UserInfo | Record<string, never> | null;
  userDeviceMetaInfo: UserDeviceMetaInfo | null;
  language: Language;
  darkMode: boolean;
  userAgent: string | null;
  deviceId: string;
  /** Where messages to this device go; empty until that is known. */
  pushToken: string;
};

const signal = createSignal<AppState>({
  userInfo: null,
  userDeviceMetaInfo: null,
  language: 'en',
  darkMode: Appearance.getColorScheme() === 'dark',
  userAgent: null,
  deviceId: deviceInfo.modelId,
  pushToken: '',
});

/** Who plays, on what, in which language: read by services at the moment of each call. */
export const appState = {
  get: signal.get,
  subscribe: signal.subscribe,
  set: (change: Partial<AppState>) => signal.set({ ...signal.get(), ...change }),
  /** The signed-in player, or nothing. */
  getUser(): UserInfo | undefined {
    const { userInfo } = signal.get();
    return userInfo?.userId ? (userInfo as UserInfo) : undefined;
  },
};
