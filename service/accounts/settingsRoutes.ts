/*
 * Handles the settings of a signed-in player: logging out, deleting the account, keeping a push
 * token, and proving an e-mail address or mobile number. Both proofs take two steps. An address
 * waits in `emailToVerify` until its link is opened, while a number is written to the player only
 * once the code sent to it comes back. The check routes read the result from the player's record,
 * and the two `local` routes stand in for the mailbox and the phone.
 */
import { ok, refuse } from '../core/answers';
import { tell, type Moment } from '../core/area';
import { local, signedIn } from '../core/calls';
import { page } from '../core/page';
import { email, id, mobileNumber, optional, text } from '../core/readers';
import { lastCode, sendCode, useCode } from './codes';
import { playerWithEmail, playerWithNumber } from './players';
import { closeSessions } from './sessions';
import type { Player } from './state';
import { accountTexts } from './texts';

const logOut = signedIn.put(
  'v2 parent/logout',
  { firebaseRegistrationToken: optional(text) },
  (call) => {
    const { user, session, body } = call;
    // A session may have no device id; the steps below then fall back to the token in the body and
    // to this one session.
    const { deviceId } = session;
    // The record that the app holds may name the push token of another device.
    user.pushTokens = user.pushTokens.filter((known) =>
      deviceId ? known.deviceId !== deviceId : known.token !== body.firebaseRegistrationToken,
    );
    // The current session closes in any case. The test for undefined matters: without it, a
    // session that has no device id would match all of this player's other sessions that have
    // none.
    closeSessions(
      call.world,
      (other) =>
        other === session ||
        (deviceId !== undefined && other.userId === user._id && other.deviceId === deviceId),
    );
    // Without a device id this would be the same call that `deleteAccount` makes for the whole
    // account.
    if (deviceId) call.outside.disconnect(user._id, deviceId);
    return ok();
  },
);

const deleteAccount = signedIn.put(
  'v2 parent/delete',
  { deletionReason: optional(text), deletionMessage: optional(text) },
  (call) => {
    const userId = call.user._id;
    call.world.accounts.players.delete(userId);
    call.world.accounts.guesses.delete(userId);
    closeSessions(call.world, (session) => session.userId === userId);
    call.outside.disconnect(userId);
    // The player is already out of the map here, so whoever hears this has only the id to work
    // with.
    tell(call, 'accountDeleted', { userId });
    return ok();
  },
);

const keepPushToken = signedIn.put(
  'v1 parent/firebase/token/update',
  { firebaseRegistrationToken: text },
  ({ world, user, session, source, body: { firebaseRegistrationToken: token } }) => {
    // A device tells only its latest owner's news.
    for (const player of world.accounts.players.values()) {
      // This runs over the caller's own tokens too, so the push below cannot leave a duplicate and
      // puts the token last, where readers look for the newest.
      player.pushTokens = player.pushTokens.filter((known) => known.token !== token);
    }
    user.pushTokens.push({ token, source, deviceId: session.deviceId });
    return ok();
  },
);

const giveEmail = signedIn.post('v1 parent/auth/email', { email }, ({ body, ...call }) => {
  const address = body.email.toLowerCase();
  const { user } = call;
  // Only a verified address is refused here; a player may ask again for one that still waits.
  if (user.emailVerified && user.email === address) {
    return refuse('email_already_verified', accountTexts.emailVerified);
  }
  if (playerWithEmail(call.world, address)) return refuse('email_taken', accountTexts.emailTaken);
  user.emailToVerify = address;
  // A verified address stays in use until the new one is proved; an unverified one gives way at
  // once.
  if (!user.emailVerified) user.email = address;
  const link = `/dev/email/verify?uid=${user._id}`;
  if (call.settings.controls) call.settings.log(`E-mail to verify: open ${call.origin}${link}`);
  return ok();
});

const isEmailVerified = signedIn.get('v2 parent/email/verification/check', {}, ({ user }) =>
  user.emailVerified ? ok() : refuse('pending'),
);

const isMobileVerified = signedIn.get('v2 parent/mobile/verification/check', {}, ({ user }) =>
  user.mobileNumber ? ok() : refuse('pending'),
);

/** What stands in the way of giving this number to this player. */
const numberFault = (world: Moment['world'], user: Player, number: string) => {
  // Comes before the general lookup, so that a player's own number is not reported as somebody
  // else's.
  if (user.mobileNumber === number) return refuse('user_mobile_already_verified');
  if (!playerWithNumber(world, number)) return undefined;
  return refuse('mobile_already_verified_with_other_user', accountTexts.mobileTaken);
};

const startMobileVerification = signedIn.get(
  'v2 parent/mobile/verification/init',
  { mn: mobileNumber },
  (call) => {
    const fault = numberFault(call.world, call.user, call.query.mn);
    if (fault) return fault;
    sendCode(call, `verification of ${call.user._id}`, call.query.mn);
    return { status: 'Success' };
  },
);

const verifyMobile = signedIn.put(
  'v2 parent/mobile/verification/verify',
  { mobileNumber, otp: text },
  (call) => {
    const { user, body } = call;
    // Checked again, because another player may have taken the number since the code was sent.
    const fault = numberFault(call.world, user, body.mobileNumber);
    if (fault) return fault;
    // The purpose must be spelled exactly as in `startMobileVerification`, or the code is not
    // found.
    if (!useCode(call, `verification of ${user._id}`, body.mobileNumber, body.otp)) {
      return refuse('invalid_otp', accountTexts.wrongCode);
    }
    user.mobileNumber = body.mobileNumber;
    return ok();
  },
);

const readCode = local.get('/dev/otp', { mn: mobileNumber }, (call) => {
  const code = lastCode(call, call.query.mn);
  return code ? ok({ otp: code }) : refuse('not_found');
});

const verifyEmail = local.get('/dev/email/verify', { uid: id }, (call) => {
  const player = call.world.accounts.players.get(call.query.uid);
  const address = player?.emailToVerify;
  // A used link ends here, since `emailToVerify` is cleared below; so does one whose address
  // another player has got in the meantime.
  if (!player || !address || playerWithEmail(call.world, address)) return refuse('not_found');
  player.email = address;
  player.emailVerified = true;
  player.emailToVerify = undefined;
  tell(call, 'emailVerified', { userId: player._id });
  return { ...ok(), html: page('Your email is verified') };
});

export const settingsCalls = [
  logOut,
  deleteAccount,
  keepPushToken,
  giveEmail,
  isEmailVerified,
  isMobileVerified,
  startMobileVerification,
  verifyMobile,
  readCode,
  verifyEmail,
];
