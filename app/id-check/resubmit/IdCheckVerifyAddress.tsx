/*
 * Lets the consumer correct an address and send it to be verified. What is typed stays in local
 * state, while progress and refusal are read from the store, and together these decide what the
 * one button says and does.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import type { ConsumerAddress } from '../../profile/store/addresses';
import {
  VERIFY_CONSUMER_ADDRESS_REQUEST,
  verifyConsumerAddress,
} from '../../profile/store/consumerActions';
import { getAddress, getErrorMessage } from '../../profile/store/consumerSelectors';
import { AddressForm } from '../../register/AddressForm';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLModalContainer } from '../../ui/modals/TLModalContainer';
import { TLLegalFooter } from '../../ui/screens/TLLegalFooter';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { emptyAddress } from '../shared/emptyAddress';

const text = (key: string) => t(`idCheck.verifyAddress.${key}`);

/** The profile check did not find the address. */
export function IdCheckVerifyAddress({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // The selector runs on each render, but useState keeps just its first result, so a later change
  // in the store doesn't overwrite typing.
  const [address, setAddress] = useState<ConsumerAddress>(useSelector(getAddress) ?? emptyAddress);
  // Only the presence of a message counts, as the screen shows its own wording. A refusal also
  // outranks a pending request in the button's label.
  const isRefused = Boolean(useSelector(getErrorMessage));
  const isPending = useIsLoading(VERIFY_CONSUMER_ADDRESS_REQUEST);

  function verify() {
    // The address form submits through here as well, without passing the disabled button, so a
    // second request has to be stopped here.
    if (isPending) return;
    dismissKeyboard();
    dispatch(verifyConsumerAddress(address));
  }
  // After a refusal the button leaves the screen unverified. The address form's own submit still
  // calls verify, so a corrected address can be sent again from there.
  function giveUp() {
    dismissKeyboard();
    navigation.goBack();
  }

  return (
    <TLModalContainer onClose={navigation.goBack}>
      <View style={[atoms.ph4, atoms.pb5]}>
        <TLHeader>{text('header')}</TLHeader>
        <Paragraph>{text('description')}</Paragraph>
        <AddressForm
          address={address}
          onAddressChange={setAddress}
          onSubmit={verify}
          isScreenFocused={navigation.isFocused}
        />
        {isRefused && <TLErrorText style={[atoms.mt3, atoms.mb0]}>{text('error')}</TLErrorText>}
        <TLButton disabled={isPending} style={atoms.mt4} onPress={isRefused ? giveUp : verify}>
          {text(isRefused ? 'continue' : isPending ? 'verifying' : 'verify')}
        </TLButton>
        <TLLegalFooter style={[atoms.jcc, atoms.mt3]} />
      </View>
    </TLModalContainer>
  );
}
