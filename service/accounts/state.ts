import type { Id, Iso, Language, Photo } from '../core/records';
import type { Guesses } from './rules/guesses';

export type Player = {
  _id: Id;
  /** Never empty: the app takes a user without a name for a visitor. */
  name: string;
  /** Missing for players who only ever signed in with Google, and for the people of the seeds. */
  passwordHash?: string;
  /** Fingerprints of the credentials that silent sign-in replays after Google; newest last. */
  appCredentials: string[];
  mobileNumber?: string;
  email?: string;
  emailVerified: boolean;
  /** An address that waits for its owner to open the link. */
  emailToVerify?: string;
  gender?: 'male' | 'female';
  dob?: Iso;
  /** Tags joined by commas. */
  interest: string;
  profilePhoto: Photo;
  profileThumbnailPhoto: Photo;
  referralCode: string;
  referredBy?: Id;
  /** The player rating; never 0, which the app takes for a failed call. */
  rating: number;
  /** Where push messages reach the player; newest last. */
  pushTokens: { token: string; source: string; deviceId?: string }[];
  joinedAt: Iso;
  /** Of the latest request: the service speaks it when it is the first to speak. */
  language?: Language;
};

export type Session = { userId: Id; deviceId?: string; since: Iso };

export type OneTimeCode = { code: string; expires: number; triesLeft: number };

export type Upload = { _id: Id; ownerId: Id; fileName: string };

export const emptyAccounts = () => ({
  players: new Map<Id, Player>(),
  /** By the fingerprint of the token: whoever reads the file cannot sign in with it. */
  sessions: new Map<string, Session>(),
  /** By purpose and number. */
  codes: new Map<string, OneTimeCode>(),
  /** Of players whose password somebody has got wrong. */
  guesses: new Map<Id, Guesses>(),
  uploads: new Map<Id, Upload>(),
});
