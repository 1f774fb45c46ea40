/*
 * Draws one field of an account form from a table that gives each field its title, its keyboard
 * settings and the texts of its errors. The value and the error status live in the form that is
 * passed in, and typing goes back through form.change, after the field's own reader if it has one.
 * The component itself remembers only whether a secret is visible.
 */
import { useState, type ComponentProps } from 'react';
import { readMobileNumber } from '@/core/kit/mobileNumber';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { TextField } from '@/widgets/TextField';
import { REFERRAL_CODE_LENGTH, type AuthErrorStatus, type AuthField } from '../rules/authForm';
import type { AuthForm } from './useAuthForm';

type FieldProps = ComponentProps<typeof TextField>;
type Look = Partial<FieldProps> & {
  title: TextKey;
  errors: Partial<Record<AuthErrorStatus, TextKey>>;
  /** What the field takes of a text. */
  read?: (text: string) => string;
};

const { passwordRequired } = textKeys;
const secret: Partial<FieldProps> = { icon: 'lock', autoCapitalize: 'none', autoCorrect: false };

/**
 * A fault shows below the field that lists it here, so passwordMismatch stands below
 * confirmPassword and not below password.
 */
const looks: Record<AuthField, Look> = {
  name: {
    title: textKeys.name,
    errors: { name: textKeys.nameRequired },
    icon: 'groups',
    autoCapitalize: 'words',
    autoComplete: 'name',
  },
  mobileNumber: {
    title: textKeys.mobileNumber,
    errors: {
      mobileNumber: textKeys.mobileNumberRequired,
      mobileNumberPattern: textKeys.incorrectMobileNumber,
    },
    icon: 'phone',
    keyboardType: 'number-pad',
    read: readMobileNumber,
    autoComplete: 'tel-national',
  },
  password: { title: textKeys.password, errors: { password: passwordRequired }, ...secret },
  confirmPassword: {
    title: textKeys.confirmPassword,
    errors: {
      confirmPassword: passwordRequired,
      passwordMismatch: textKeys.passwordAndConfirmPasswordShouldSame,
    },
    ...secret,
  },
  referralCode: {
    title: textKeys.referralCode,
    errors: { referralCode: textKeys.invalidReferralCodeFormat },
    icon: 'handshake',
    maxLength: REFERRAL_CODE_LENGTH,
    autoCapitalize: 'characters',
    autoCorrect: false,
    autoComplete: 'off',
  },
};

/**
 * Other settings of TextField may be passed too and win over the look of the field. The label,
 * error, secret, value and onChangeText are set last, so a caller cannot replace them.
 */
type Props = Partial<FieldProps> & { field: AuthField; form: AuthForm; testID: string };

/** A field of sign-in, sign-up and password recovery; what is wrong with its text stands below it. */
export function AuthTextField({ field, form, ...input }: Props) {
  const { translationFn } = useCustomTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const { title, errors, read, ...look } = looks[field];
  // A status that this field does not list gives undefined, so another field's fault leaves this
  // one unmarked.
  const error = form.errorStatus && errors[form.errorStatus];
  // The lock marks both password fields, so a new look with that icon would be hidden as well.
  const isSecret = look.icon === secret.icon;
  return (
    <TextField
      {...look}
      {...input}
      label={translationFn(title)}
      error={error && translationFn(error)}
      secret={isSecret ? { isVisible, onToggle: () => setIsVisible(!isVisible) } : undefined}
      value={form.values[field] ?? ''}
      onChangeText={(text) => form.change(field, read ? read(text) : text)}
    />
  );
}
