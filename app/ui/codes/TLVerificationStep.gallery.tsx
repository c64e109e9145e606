import { show } from '../gallery/exhibit';
import { calls, text, yesNo } from '../gallery/fields';
import { TLVerificationStep } from './TLVerificationStep';

export const exhibit = show(TLVerificationStep, {
  subheader: text('We sent a code to 0400 000 001'),
  resendLinkText: text('Send a new code'),
  isVerifying: yesNo(),
  errorMessage: text(),
  verificationStep: text('mobile'),
  doVerificationStep: calls(),
  resendVerificationCode: calls(),
});
