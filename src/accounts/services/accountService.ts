import { environment } from '@/core/config/environment';
import type { UserInfo } from '@/core/services/appState';
import { doPost, jsonHeaders } from '@/core/services/http';

export type LoginRequest = {
  /** The mobile number, or the e-mail of a Google account. */
  username: string;
  password: string;
  /** Only when the app signs in by itself: whether the account is a Google one. */
  iph?: boolean;
};

/** Google accounts come with the credential that signs them in the next time. */
export type SignedInUser = UserInfo & { password?: string };

/** Always resolves; the reply's status says what came of it. */
export const accountService = {
  loginAPI: (request: LoginRequest) =>
    doPost<SignedInUser>(`${environment.SVC_URL}parent/in`, request, jsonHeaders),
};

export const useAuthService = () => accountService;
