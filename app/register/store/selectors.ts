import { createSelector } from 'reselect';

export const getRegoState = ({ register }: StoreState) => register;
export const getIsFetching = ({ register }: StoreState) => register.isFetching;
export const getIsPosting = ({ register }: StoreState) => register.isPosting;
export const getErrorKey = ({ register }: StoreState) => register.errorKey;
export const getErrorMessage = ({ register }: StoreState) => register.errorMessage;
export const getRegistrationId = ({ register }: StoreState) => register.registrationId;
export const getSuccessNotice = ({ register }: StoreState) => register.successNotice;
export const getRegistrationStep = ({ register }: StoreState) => register.registrationStep;
export const getMobile = ({ register }: StoreState) => register.mobile;

// For screens that read the consumer's errors too.
export const getRegisterErrorKey = getErrorKey;
export const getRegisterErrorMessage = getErrorMessage;

/** The credit-reporting policy is part of what this consumer agrees to. */
export const getCRPEnabled = ({ register }: StoreState) => register.crpEnabled;

/** Who signs up: typed, checked and not yet sent. The consumer's own slice has the profile that the service holds. */
export const getRegisterProfile = createSelector(
  getRegoState,
  ({ givenNames, otherGivenNames, surname, dob }) => ({
    givenNames,
    otherGivenNames,
    surname,
    dob,
  }),
);
