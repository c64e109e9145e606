// A new e-mail address is proved by a code to the old mobile number, then by one to the new address.
// A new mobile number the other way round.

export type VerificationStep =
  | 'ChangeEmail-VerifySms'
  | 'ChangeEmail-ResendSms'
  | 'ChangeEmail-SetNewEmail'
  | 'ChangeEmail-VerifyNewEmail'
  | 'ChangeMobile-VerifyEmail'
  | 'ChangeMobile-ResendEmail'
  | 'ChangeMobile-SetNewMobile'
  | 'ChangeMobile-VerifyNewMobile';

type Step = VerificationStep | null;

const afterSuccess: Record<VerificationStep, Step> = {
  'ChangeEmail-VerifySms': 'ChangeEmail-SetNewEmail',
  'ChangeEmail-ResendSms': 'ChangeEmail-VerifySms',
  'ChangeEmail-SetNewEmail': 'ChangeEmail-VerifyNewEmail',
  'ChangeEmail-VerifyNewEmail': null,
  'ChangeMobile-VerifyEmail': 'ChangeMobile-SetNewMobile',
  'ChangeMobile-ResendEmail': 'ChangeMobile-VerifyEmail',
  'ChangeMobile-SetNewMobile': 'ChangeMobile-VerifyNewMobile',
  'ChangeMobile-VerifyNewMobile': null,
};

/** The step after one that the service accepted. */
export const nextVerificationStep = (step: Step): Step => (step ? afterSuccess[step] : step);

/** The step of sending the first code again; other steps have none. */
export function resendStepFor(step: Step): Step {
  if (step === 'ChangeEmail-VerifySms') return 'ChangeEmail-ResendSms';
  if (step === 'ChangeMobile-VerifyEmail') return 'ChangeMobile-ResendEmail';
  return step;
}
