import { useState } from 'react';
import {
  findAuthError,
  type AuthErrorStatus,
  type AuthField,
  type AuthValues,
} from '../rules/authForm';

export type AuthForm = {
  values: AuthValues;
  errorStatus: AuthErrorStatus | undefined;
  change: (field: AuthField, text: string) => void;
};

/** What the player types on the way into the app. It stays until the screen closes. */
export function useAuthForm<Field extends AuthField>(first: Record<Field, string>) {
  const [values, setValues] = useState(first);
  const [errorStatus, setErrorStatus] = useState<AuthErrorStatus>();

  const form: AuthForm = {
    values,
    errorStatus,
    change(field, text) {
      if (text) setErrorStatus(undefined);
      setValues((current) => ({ ...current, [field]: text }));
    },
  };
  /** Whether the form has none of these faults; the first one shows. */
  const check = (...errors: AuthErrorStatus[]) => {
    const found = findAuthError(values, errors);
    setErrorStatus(found);
    return !found;
  };
  return { form, values, check, setErrorStatus };
}
