export const getPasswordReset = ({ passwordReset }: StoreState) => passwordReset;
export const getEmailRecoveryTwoFactorChallenges = ({ passwordReset }: StoreState) =>
  passwordReset.twoFactorChallengeAnswers;
