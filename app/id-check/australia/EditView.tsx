import { useDispatch, useSelector } from 'react-redux';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { addressErrorCodes } from '../../profile/store/addresses';
import * as consumer from '../../profile/store/consumerSelectors';
import { nameAutofill } from '../../register/nameAutofill';
import { ResidentialAddressField } from '../../register/ResidentialAddressField';
import { getRegisterErrorKey } from '../../register/store/selectors';
import { useFieldOrder } from '../../register/useFieldOrder';
import { TLButton } from '../../ui/buttons/TLButton';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { FormDate } from '../shared/FormDate';
import { nameFields } from '../shared/nameFields';
import { Page } from '../shared/Page';
import { useProfileErrors } from '../shared/useProfileErrors';
import type { PersonalDetails } from '../store/records';
import { getIsPosting } from '../store/selectors';
import type { ProfileEdit } from './useProfileEdit';

const text = (key: string) => t(`register.nameContainer.${key}`);
const names = {
  givenNames: { placeholder: 'givenNamePlaceholder', testID: 'firstNameInput', label: 'firstName' },
  otherGivenNames: {
    placeholder: 'middleNamePlaceholder',
    testID: 'otherGivenNamesInput',
    label: 'middleName',
  },
  surname: { placeholder: 'surnamePlaceholder', testID: 'lastNameInput', label: 'surname' },
};

/** Redesign: the profile is corrected and checked again. The only way on is to submit. */
export function EditView({ edit }: { edit: ProfileEdit }) {
  const { editedProfile, setEditedProfile, check, home } = edit;
  const dispatch = useDispatch();
  const isPosting = useSelector(getIsPosting);
  const region = useSelector(consumer.getRegion);
  const countryCode = useSelector(consumer.getCountryCode);
  const refusal = useSelector(consumer.getErrorMessage);
  const isAboutAddress = addressErrorCodes.includes(useSelector(consumer.getErrorKey) ?? '');
  const registerErrorKey = useSelector(getRegisterErrorKey);
  const errors = useProfileErrors();
  const { place } = useFieldOrder<keyof PersonalDetails>();

  const errorOf = (field: keyof PersonalDetails) => edit.faultOf(field) || errors[field];
  const isComplete = edit.isValid && home.text !== '';

  function typeDate(dob: string) {
    setEditedProfile((profile) => ({ ...profile, dob }));
    if (registerErrorKey === 'no_dob' || registerErrorKey === 'invalid_date')
      dispatch(clearError());
  }
  function completeDate(dob?: string) {
    if (dob) check('dob', dob);
    edit.setDobCompleted(true);
  }

  const button = (
    <TLButton
      I18nId="idCheck.auCreditHeader.continue"
      disabled={!isComplete || edit.isUpdating}
      loading={isPosting}
      onPress={edit.submitProfile}
    />
  );
  return (
    <Page isLoading={isPosting} foot={button}>
      <TLHeader>{t('idCheck.auCreditHeader.edit')}</TLHeader>
      <Paragraph>{text('subHeader')}</Paragraph>
      {nameFields.map(([field, next]) => (
        <TLValidatedTextInput
          key={field}
          {...place(field, next)}
          autoCapitalize="words"
          autoComplete={nameAutofill[field]}
          placeholder={text(names[field].placeholder)}
          testID={names[field].testID}
          accessibilityLabel={names[field].label}
          value={editedProfile[field]}
          error={errorOf(field)}
          onChangeText={(typed) => setEditedProfile((profile) => ({ ...profile, [field]: typed }))}
          frontendValidation={() => check(field, editedProfile[field])}
        />
      ))}
      <FormDate
        {...place('dob')}
        isRedesigned
        caption={text('DOB')}
        testID="dobInput"
        isMonthFirst={region === 'NORTH_AMERICA'}
        value={editedProfile.dob}
        error={errorOf('dob')}
        helper={
          edit.dobCompleted
            ? dateUtils.formatAsPreferredDateByCountry(editedProfile.dob, countryCode)
            : undefined
        }
        onChange={typeDate}
        onComplete={completeDate}
        onBlur={() => editedProfile.dob && check('dob', editedProfile.dob)}
      />
      <ResidentialAddressField
        value={home}
        error={isAboutAddress ? refusal : null}
        onChange={edit.setHome}
      />
      {refusal && !isAboutAddress ? <TLErrorText style={atoms.mt3}>{refusal}</TLErrorText> : null}
    </Page>
  );
}
