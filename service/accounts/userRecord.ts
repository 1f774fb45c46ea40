/*
 * Turns a stored player and a session token into the record that the app keeps after signing in.
 */
import type { Player } from './state';

/**
 * Tokens are stored newest last, so the search runs from the end. `source` need only occur
 * somewhere in the stored one; without a match the field is undefined.
 */
const latestPushToken = (player: Player, source: string) =>
  player.pushTokens.findLast((known) => known.source.includes(source))?.token;

/** The signed-in user as every sign-in and sign-up returns it. */
export const userRecord = (player: Player, token: string) => ({
  userId: player._id,
  token,
  name: player.name,
  userName: player.name,
  email: player.email,
  emailVerified: player.emailVerified,
  mobileNumber: player.mobileNumber,
  mobileNumberVerified: player.mobileNumber !== undefined,
  gender: player.gender,
  profilePhoto: player.profilePhoto,
  profileThumbnailPhoto: player.profileThumbnailPhoto,
  referralCode: player.referralCode,
  firebaseRegistrationToken: player.pushTokens.at(-1)?.token,
  vnAndroidFirebaseRegistrationToken: latestPushToken(player, 'android'),
  vnIosFirebaseRegistrationToken: latestPushToken(player, 'ios'),
});
