import { ForgetPasswordController } from './forgetPassword/ForgetPasswordController';
import { LoginController } from './login/LoginController';
import { SignupController } from './signup/SignupController';

/**
 * Read together: whoever sees one of them soon needs another. What separate files of the browser's
 * build have in common would be read when the app starts.
 */
export const entranceScreens = { LoginController, SignupController, ForgetPasswordController };
