/*
 * Connects the login form to the sign-in service. A press on login checks the fields first and
 * then signs in through the entrance, which also tells the UI what is busy and whether the user is
 * new. Google sign-in goes through the same entrance but needs no form check.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useAuthForm } from '../../parts/useAuthForm';
import { useEntrance } from '../../parts/useEntrance';
import { signIn } from '../../services/signIn';
import { LoginUI } from './LoginUI';

export function LoginController() {
  const { form, values, check } = useAuthForm({ mobileNumber: '', password: '' });
  const entrance = useEntrance('login');

  const login = () => {
    // A failed check ends here, so signIn is not called.
    if (!check('mobileNumber', 'mobileNumberPattern', 'password')) return;
    const { mobileNumber: username, password } = values;
    void entrance.enter('form', () => signIn.withPassword({ username, password }));
  };
  return (
    <LoginUI
      form={form}
      busyWith={entrance.busyWith}
      isNewUser={entrance.isNewUser}
      login={login}
      loginWithGoogle={() => void entrance.enter('google', signIn.withGoogle)}
      navigateToForgetPasswordScreen={() => navigation.push(routes.forgetPassword)}
      navigateToSignupScreen={() => navigation.push(routes.signup)}
      onUserReferralBottomSheetClose={entrance.onUserReferralBottomSheetClose}
    />
  );
}
