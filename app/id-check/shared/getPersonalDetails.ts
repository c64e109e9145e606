import { createSelector } from 'reselect';
import { getProfile } from '../../profile/store/consumerSelectors';
import { dateUtils } from '../../ui/format/dateUtils';
import type { PersonalDetails } from '../store/records';

/** Names and birth date of the profile as forms hold them. The same record as long as they are the same. */
export const getPersonalDetails = createSelector(
  (state: StoreState) => getProfile(state)?.name?.givenNames ?? '',
  (state: StoreState) => getProfile(state)?.name?.otherGivenNames ?? '',
  (state: StoreState) => getProfile(state)?.name?.surname ?? '',
  (state: StoreState) => dateUtils.formatAs(getProfile(state)?.dob, 'DD/MM/YYYY'),
  (givenNames, otherGivenNames, surname, dob): PersonalDetails => ({
    givenNames,
    otherGivenNames,
    surname,
    dob,
  }),
);
