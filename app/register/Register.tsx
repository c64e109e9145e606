import { useSelector } from 'react-redux';
import { getRegistrationRedesignV1Enabled } from '../services/flags/store/selectors';
import { RegisterForm } from './five-steps/RegisterForm';
import { RegistrationContainer } from './redesign/RegistrationContainer';

declare global {
  interface RouteParameters {
    /** The header follows `registrationRedesignEnabled`; the screen itself follows the flag. */
    register: { registrationRedesignEnabled?: boolean; isLaunchVerification?: boolean };
  }
}

/** Where the sign-up of both designs begins. */
export const Register = () =>
  useSelector(getRegistrationRedesignV1Enabled) ? <RegistrationContainer /> : <RegisterForm />;
