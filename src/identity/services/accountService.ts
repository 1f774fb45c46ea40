import { statusString } from '@/core/config/statusString';
import type { UserInfo } from '@/core/services/appState';
import {
  author,
  doGet,
  doGetOnce,
  doPost,
  doPut,
  getAuthHeader,
  hasAnswered,
  jsonHeaders,
  withData,
  withQuery,
  type ApiResponse,
  type Headers,
} from '@/core/services/http';
import { environment } from '@/platform/environment';

const { SVC_URL, SVC_URL_V2 } = environment;

export type LoginRequest = {
  /** The mobile number, or the e-mail of a Google account. */
  username: string;
  password: string;
  /** Only when the app signs in by itself: whether the account is a Google one. */
  iph?: boolean;
};

/** Who has invited a new player: both fields or neither. */
export type Referral =
  | { referrerId: string; referralCode: string }
  | { referrerId?: undefined; referralCode?: undefined };

export type SignupRequest = Referral & {
  name: string;
  mobileNumber: string;
  password: string;
  otp: string;
  avatarName: string;
};

/** What the service knows a player by who is in. */
export type SignIn = Pick<UserInfo, 'userId' | 'name' | 'token'>;

/** Google accounts come with the credential that signs them in the next time. */
export type SignedInUser = UserInfo & { password?: string };

/** Always resolves; the reply's status says what came of it. */
export const accountService = {
  /** Sent again at once for whoever has slept meanwhile: a second sign-in does no harm. */
  loginAPI: (request: LoginRequest) =>
    doPost<SignedInUser>(`${SVC_URL}parent/in`, request, jsonHeaders, 'read'),

  googleAuthVerifyAPI: (request: Referral & { gaToken: string }) =>
    doPost<SignedInUser>(`${SVC_URL}parent/auth/google/verify`, request),

  /**
   * Whether the player's token still holds, with what the service knows of them by now. That may be nothing:
   * only a refused sign-in speaks against the token.
   */
  resumeSignIn: async (user: UserInfo): Promise<ApiResponse<SignedInUser>> => {
    const url = withQuery(`${SVC_URL}parent`, { uid: user.userId });
    const reply = await doGetOnce<Partial<UserInfo>>(url, getAuthHeader({ user }).headers);
    const isRefused = reply.code === 401 || reply.code === 403;
    if (isRefused || !hasAnswered(reply)) return withData(reply, () => undefined);
    const { userId, token } = user;
    const { name, email, gender, profilePhoto, profileThumbnailPhoto } = { ...user, ...reply.data };
    const known = { userId, token, name, email, gender, profilePhoto, profileThumbnailPhoto };
    return { ...reply, status: statusString.success, data: known };
  },

  /** A success: the number was free, and a code was sent. */
  checkUserAccount: (mobileNumber: string) =>
    doGet(withQuery(`${SVC_URL}parent/in/up/init`, { mn: mobileNumber }), jsonHeaders, 'write'),

  signupAPI: (request: SignupRequest) =>
    doPost<SignedInUser>(`${SVC_URL}parent/in/up/verify`, request, jsonHeaders),

  /** A success: a code was sent. */
  passwordRecoveryRequest: (mobileNumber: string) =>
    doGet(
      withQuery(`${SVC_URL}parent/in/recover/pwd/mobile/init`, { mn: mobileNumber }),
      jsonHeaders,
      'write',
    ),

  setNewPassword: (request: { mobileNumber: string; password: string; otp: string }) =>
    doPut(`${SVC_URL}parent/in/recover/pwd/mobile/verify`, request, jsonHeaders),

  getReferralInfo: ({ referralCode }: { referralCode: string }) =>
    doGet<{ _id?: string }>(
      withQuery(`${SVC_URL}parent/in/referral/info`, { ref: referralCode }),
      jsonHeaders,
    ),

  updateUserReferral: ({ referralCode }: { referralCode: string }, headers: Headers) =>
    doPut(
      `${SVC_URL_V2}parent/referral/update`,
      { referralCode, userId: author().userId, updatedBy: author() },
      headers,
    ),

  /** For a player who has left: `pushToken` is where this device gets its messages. */
  logoutAPI: (player: SignIn, pushToken?: string) =>
    doPut(
      `${SVC_URL_V2}parent/logout`,
      {
        parentId: player.userId,
        firebaseRegistrationToken: pushToken,
        updatedBy: { userId: player.userId, userName: player.name },
      },
      getAuthHeader({ user: player }).headers,
    ),

  putAccountDelete: (reason: { deletionReason: string; deletionMessage: string | null }) =>
    doPut(`${SVC_URL_V2}parent/delete`, { ...reason, updatedBy: author() }),
};
