import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { AddressForm } from '../../register/AddressForm';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import type { ConsumerAddress } from '../store/addresses';
import { updateConsumerAddress } from '../store/consumerActions';
import {
  getAddress,
  getErrorMessage,
  getIsFetching,
  getIsPosting,
} from '../store/consumerSelectors';
import { useFreshStart } from '../useFreshStart';
import { blankAddress } from './blankAddress';

/** The residential address. */
export function UpdateAddressScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const isFetching = useSelector(getIsFetching);
  const isPosting = useSelector(getIsPosting);
  const errorMessage = useSelector(getErrorMessage);
  const [address, setAddress] = useState<ConsumerAddress>(useSelector(getAddress) ?? blankAddress);
  useFreshStart();

  function submit() {
    dismissKeyboard();
    if (!isPosting) dispatch(updateConsumerAddress(address));
  }

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(errorMessage)}
      extraScrollHeight={100}
      isLoading={isFetching}
      header={t('consumer.deliveryAddress.updateAddress.header')}
      subheader={t('consumer.deliveryAddress.updateAddress.subHeader')}
    >
      <AddressForm
        address={address}
        isScreenFocused={navigation.isFocused}
        onAddressChange={setAddress}
        onSubmit={submit}
      />
      <TLErrorText style={atoms.mt2}>{errorMessage}</TLErrorText>
      <TLButton
        I18nId={`consumer.deliveryAddress.${isPosting ? 'updating' : 'update'}`}
        disabled={isPosting}
        onPress={submit}
      />
    </TLLoadingContainer>
  );
}
