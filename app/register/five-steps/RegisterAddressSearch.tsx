import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { createConsumerProfile } from '../../profile/store/consumerActions';
import { getErrorMessage, getIsPosting } from '../../profile/store/consumerSelectors';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { atoms } from '../../ui/theme/theme';
import { AddressSearchContainer } from '../AddressSearchContainer';
import { resetAddressErrors } from '../address-validation/store/actions';
import { getAddressRefusal } from '../address-validation/store/selectors';
import { BehindSpinner } from '../BehindSpinner';
import { ErrorLine } from '../forms/ErrorLine';
import { useDispatchOnLeave } from '../forms/useDispatchOnLeave';
import { RegisterStepFooter } from './RegisterStepFooter';

/** Step 4, by search. */
export function RegisterAddressSearch({ navigation }: ScreenProps) {
  const isPosting = useSelector(getIsPosting);
  const failure = useSelector(getErrorMessage);
  const refusal = useSelector(getAddressRefusal).errorMessage;
  const dispatch = useDispatch();
  const [selectedAddress, setSelectedAddress] = useState<ConsumerAddress>();
  const [addressSearchIsFetching, setAddressSearchIsFetching] = useState(false);
  useDispatchOnLeave(resetAddressErrors);

  function dropAddress() {
    setSelectedAddress(undefined);
    dispatch(clearError());
    dispatch(resetAddressErrors());
  }

  return (
    <BehindSpinner isLoading={isPosting}>
      <TLOnboardingContainer header={t('register.address.header')} style={atoms.pt0}>
        <AddressSearchContainer
          onAddressSearchIsFetching={setAddressSearchIsFetching}
          onSelectedAddress={setSelectedAddress}
          onSelectionCleared={dropAddress}
          navigateToManualEntry={() =>
            navigation.navigate('registerAddressManual', { address: selectedAddress })
          }
        />
        <ErrorLine text={failure ?? refusal} />
        {selectedAddress && (
          <RegisterStepFooter
            step={4}
            isLoading={addressSearchIsFetching}
            onPress={() => dispatch(createConsumerProfile(selectedAddress))}
          />
        )}
      </TLOnboardingContainer>
    </BehindSpinner>
  );
}
