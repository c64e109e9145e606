/*
 * Lets the consumer correct names and birth date, then hands them to the registration store. The
 * keyboard's submit and the button share one function, so both send the same details.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { registerStep1 } from '../../register/store/actions';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { atoms } from '../../ui/theme/theme';
import { DetailsInputs } from '../shared/DetailsInputs';
import { getPersonalDetails } from '../shared/getPersonalDetails';
import { HEADER_HEIGHT } from '../shared/Page';

/** Names and birth date once more. They go to the service with the address, which comes next. */
export function ResubmitProfileContainer() {
  const dispatch = useDispatch();
  // Later readings of the profile don't replace what is being edited, since the initial value
  // counts once.
  const [details, setDetails] = useState(useSelector(getPersonalDetails));
  const { givenNames, surname, dob, otherGivenNames } = details;
  // The values go by position, with otherGivenNames after dob, so keep this order: two swapped
  // names would be stored in each other's place.
  const submit = () => dispatch(registerStep1(givenNames, surname, dob, otherGivenNames, true));

  return (
    <View style={[atoms.flx_i, atoms.bg_white, { paddingTop: device.insets.top + HEADER_HEIGHT }]}>
      <TLOnboardingContainer header={t('idCheck.resubmitProfile.header')}>
        <DetailsInputs autoFocus details={details} onChange={setDetails} onSubmit={submit} />
        <TLButton I18nId="idCheck.resubmitProfile.button" style={atoms.mt4} onPress={submit} />
      </TLOnboardingContainer>
    </View>
  );
}
