import { useSelector } from 'react-redux';
import { profileErrorFields } from '../../register/profileErrorFields';
import { getRegisterErrorKey, getRegisterErrorMessage } from '../../register/store/selectors';
import { fieldErrors } from '../../services/errorHelpers';
import type { PersonalDetails } from '../store/records';

/** Why corrected details were refused on the phone, by field. What is about no name stands under the birth date. */
export function useProfileErrors(): Partial<PersonalDetails> {
  const errorKey = useSelector(getRegisterErrorKey) ?? '';
  const message = useSelector(getRegisterErrorMessage) ?? '';
  const { defaultError, ...names } = fieldErrors(profileErrorFields, errorKey, message);
  return { ...names, dob: defaultError };
}
