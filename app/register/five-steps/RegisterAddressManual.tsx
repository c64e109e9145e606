import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { createConsumerProfile } from '../../profile/store/consumerActions';
import { getErrorMessage, getIsPosting } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { atoms } from '../../ui/theme/theme';
import { AddressForm } from '../AddressForm';
import { BehindSpinner } from '../BehindSpinner';
import { ErrorLine } from '../forms/ErrorLine';
import { RegisterStepFooter } from './RegisterStepFooter';

declare global {
  interface RouteParameters {
    registerAddressManual: { address?: ConsumerAddress };
  }
}

/** Step 4, by hand. */
export function RegisterAddressManual({ navigation }: ScreenProps<'registerAddressManual'>) {
  const isPosting = useSelector(getIsPosting);
  const errorMessage = useSelector(getErrorMessage);
  const dispatch = useDispatch();
  const [address, setAddress] = useState(() => beginWith(navigation.state.params?.address));
  useEffect(() => {
    ProductAnalytics.logEvent('Onboarding - ManualAddressSearch - Viewed');
  }, []);

  function submit() {
    dismissKeyboard();
    dispatch(createConsumerProfile(address));
  }

  return (
    <BehindSpinner isLoading={isPosting}>
      <TLOnboardingContainer
        header={t('register.address.header')}
        scrollToEnd={Boolean(errorMessage)}
        style={atoms.pt0}
      >
        <AddressForm
          address={address}
          // The keyboard would cover the refusal that led here.
          isScreenFocused={() => navigation.isFocused() && !errorMessage}
          onAddressChange={setAddress}
          onSubmit={submit}
        />
        <ErrorLine text={errorMessage} />
        <RegisterStepFooter step={4} isLoading={isPosting} onPress={submit} />
      </TLOnboardingContainer>
    </BehindSpinner>
  );
}

/** The service fills in the country. */
const beginWith = ({
  line1 = '',
  line2 = '',
  suburb = '',
  state = '',
  postcode = '',
}: ConsumerAddress = {}): ConsumerAddress => ({
  line1,
  line2,
  suburb,
  state,
  postcode,
  id: '',
  description: '',
  countryCode: '',
});
