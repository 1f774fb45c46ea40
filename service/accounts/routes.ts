/*
 * Answers the calls by which somebody gets into an account: signing in, signing up, recovering a
 * password and being linked to a referrer. Sign-up and recovery each take two calls, the first
 * sending a code under its own purpose and the second spending it. Both sign-ins and the sign-up
 * end in `enter`, which opens a session and returns the player's record with its token.
 */
import { ok, refuse } from '../core/answers';
import { tell, type Moment } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { fingerprint, newSecret } from '../core/ids';
import { flag, id, mobileNumber, optional, text } from '../core/readers';
import { sendCode, useCode } from './codes';
import { readGoogleToken } from './googleToken';
import { guessPassword, hashPassword } from './passwords';
import {
  addPlayer,
  letterPhoto,
  playerWithEmail,
  playerWithNumber,
  playerWithReferralCode,
} from './players';
import { referralFault } from './rules/referral';
import { closeSessions, openSession } from './sessions';
import { settingsCalls } from './settingsRoutes';
import type { Player } from './state';
import { accountTexts } from './texts';
import { userRecord } from './userRecord';

const credentialsKept = 10;

const enter = (moment: Moment, player: Player, extra = {}) => {
  const token = openSession(moment, player);
  return ok({ ...userRecord(player, token), ...extra });
};

/**
 * Returns the reason for a refusal, or undefined once the players are linked. Sign-up and the
 * Google sign-in ignore the reason, so a bad code does not stop a new account; useReferral passes
 * it on.
 */
const link = (moment: Moment, player: Player, code: string | undefined) => {
  const referrer = code === undefined ? undefined : playerWithReferralCode(moment.world, code);
  const fault = referralFault(player, referrer);
  if (fault || !referrer) return fault;
  player.referredBy = referrer._id;
  tell(moment, 'friendReferred', { userId: referrer._id, friendId: player._id });
  return undefined;
};

const referral = { referrerId: optional(id), referralCode: optional(text) };

const signIn = anyone.post(
  'v1 parent/in',
  { username: text, password: text, iph: flag },
  async ({ body: { username, password, iph }, ...moment }) => {
    // The number is tried before the e-mail address. One leading 0 is dropped, so 09000000001
    // finds 9000000001.
    const player =
      playerWithNumber(moment.world, username.trim().replace(/^0/, '')) ??
      playerWithEmail(moment.world, username.trim());
    // An unknown player and a wrong password end in the same refusal. With iph the password is
    // matched against the stored fingerprints and does not count as a guess.
    const isRight =
      player &&
      (iph
        ? player.appCredentials.includes(fingerprint(password))
        : await guessPassword(moment, player, password));
    return isRight
      ? enter(moment, player)
      : refuse('invalid_credentials', accountTexts.wrongSignIn);
  },
);

const signInWithGoogle = anyone.post(
  'v1 parent/auth/google/verify',
  { gaToken: text, ...referral },
  ({ body: { gaToken, referralCode }, ...moment }) => {
    if (!moment.settings.controls) return refuse('unavailable', accountTexts.googleUnavailable);
    const google = readGoogleToken(gaToken);
    if (!google) return refuse('invalid_token', accountTexts.googleUnreadable);
    const known = playerWithEmail(moment.world, google.email);
    const player = known ?? addPlayer(moment, { ...google, emailVerified: true });
    if (!known) {
      tell(moment, 'emailVerified', { userId: player._id });
      link(moment, player, referralCode);
    }
    // The app keeps this one in place of a password; the player's own is never sent anywhere.
    const password = newSecret();
    // Each sign-in adds a credential beside the earlier ones, and the eleventh pushes out the
    // oldest. Only the fingerprint is kept, so `password` can be sent just this once.
    player.appCredentials = [...player.appCredentials, fingerprint(password)].slice(
      -credentialsKept,
    );
    return enter(moment, player, { password, isNewUser: !known });
  },
);

const startSignUp = anyone.get('v1 parent/in/up/init', { mn: mobileNumber }, (call) => {
  if (playerWithNumber(call.world, call.query.mn)) return refuse('already_registered');
  sendCode(call, 'signUp', call.query.mn);
  return { status: 'Success' };
});

const signUp = anyone.post(
  'v1 parent/in/up/verify',
  { name: text, mobileNumber, password: text, otp: text, avatarName: optional(text), ...referral },
  async ({ body, ...moment }) => {
    // Hashing is the only await here, so it comes first. Nothing awaits between the check of the
    // number and addPlayer, so two sign-ups at once cannot both find it free.
    const passwordHash = await hashPassword(body.password);
    const isFree = !playerWithNumber(moment.world, body.mobileNumber);
    if (!isFree) return refuse('already_registered');
    // Comes after the check of the number, so a refusal for a taken number leaves the code and its
    // tries untouched.
    if (!useCode(moment, 'signUp', body.mobileNumber, body.otp)) {
      return refuse('invalid_otp', accountTexts.wrongCode);
    }
    const photo = letterPhoto(body.avatarName ?? '');
    const player = addPlayer(moment, {
      name: body.name.trim(),
      mobileNumber: body.mobileNumber,
      passwordHash,
      profilePhoto: photo,
      profileThumbnailPhoto: photo,
    });
    link(moment, player, body.referralCode);
    return enter(moment, player);
  },
);

const startRecovery = anyone.get(
  'v1 parent/in/recover/pwd/mobile/init',
  { mn: mobileNumber },
  (call) => {
    if (!playerWithNumber(call.world, call.query.mn)) return refuse('not_found');
    sendCode(call, 'recovery', call.query.mn);
    return { status: 'Success' };
  },
);

const recover = anyone.put(
  'v1 parent/in/recover/pwd/mobile/verify',
  { mobileNumber, password: text, otp: text },
  async ({ body, ...moment }) => {
    // Hashed before the code is spent, so if hashing fails the code can still be used.
    const passwordHash = await hashPassword(body.password);
    const player = playerWithNumber(moment.world, body.mobileNumber);
    // A number without a player gets the same answer as a wrong code.
    if (!player || !useCode(moment, 'recovery', body.mobileNumber, body.otp)) {
      return refuse('invalid_otp', accountTexts.wrongCode);
    }
    player.passwordHash = passwordHash;
    // Whoever knew the old password, or holds a phone that has been lost, is out.
    player.appCredentials = [];
    // Ends this player's sessions on all devices. The answer carries no new token, so the player
    // has to sign in with the new password.
    closeSessions(moment.world, ({ userId }) => userId === player._id);
    moment.outside.disconnect(player._id);
    return ok();
  },
);

const findReferrer = anyone.get('v1 parent/in/referral/info', { ref: text }, ({ world, query }) => {
  const referrer = playerWithReferralCode(world, query.ref);
  return referrer ? ok({ _id: referrer._id }) : refuse('not_found');
});

const useReferral = signedIn.put('v2 parent/referral/update', { referralCode: text }, (call) => {
  const fault = link(call, call.user, call.body.referralCode);
  return fault ? refuse('invalid_referral_code', fault) : ok();
});

export const accountCalls = [
  signIn,
  signInWithGoogle,
  startSignUp,
  signUp,
  startRecovery,
  recover,
  findReferrer,
  useReferral,
  ...settingsCalls,
];
