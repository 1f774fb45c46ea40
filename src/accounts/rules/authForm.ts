import { regexConstants } from '@/core/config/regexConstants';

export type AuthField = 'name' | 'mobileNumber' | 'password' | 'confirmPassword' | 'referralCode';

/** What stands in a form. Each form has some of the fields. */
export type AuthValues = Partial<Record<AuthField, string>>;

/** What keeps a form from being sent; it shows one at a time. */
export type AuthErrorStatus = AuthField | 'mobileNumberPattern' | 'passwordMismatch';

export const REFERRAL_CODE_LENGTH = 8;

const isWrong: Record<AuthErrorStatus, (form: AuthValues) => boolean> = {
  name: ({ name }) => !name?.trim(),
  mobileNumber: ({ mobileNumber }) => !mobileNumber,
  mobileNumberPattern: ({ mobileNumber = '' }) => !regexConstants.phonePattern.test(mobileNumber),
  password: ({ password }) => !password,
  confirmPassword: ({ confirmPassword }) => !confirmPassword,
  passwordMismatch: ({ password, confirmPassword }) => password !== confirmPassword,
  // The referral code may be left out.
  referralCode: ({ referralCode }) =>
    Boolean(referralCode) && referralCode?.length !== REFERRAL_CODE_LENGTH,
};

/** The first of these faults that the form has. */
export const findAuthError = (form: AuthValues, errors: readonly AuthErrorStatus[]) =>
  errors.find((error) => isWrong[error](form));
