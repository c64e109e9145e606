import { type SagaGenerator, take } from 'typed-redux-saga';
import { isOpen } from '../base/navigation/isOpen';
import { isNavigation } from '../base/navigation/records';
import type { RouteName } from '../base/navigation/routes';
import { screenInFront } from '../base/navigation/screenInFront';

const steps: readonly (RouteName | undefined)[] = [
  'register',
  'verify',
  'registerName',
  'registrationContainer',
  'registerAddressSearch',
  'registerAddressManual',
];

/** An answer to the sign-up leads on from whichever of its steps is open. Who has left them all is led nowhere. */
export const isSigningUp = () => steps.some((step) => step && isOpen(step));

/** The same, once a step is in front: nobody is called away from the terms that lie over it. */
export function* isBackAtSignUp(): SagaGenerator<boolean> {
  while (isSigningUp() && !steps.includes(screenInFront())) yield* take(isNavigation);
  return isSigningUp();
}
