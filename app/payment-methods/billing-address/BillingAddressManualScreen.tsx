/*
 * Lets a consumer type a billing address by hand. The screen works on its own copy, which starts
 * as the stored address and changes with each edit; the store hears of it only on submit. The
 * button and the form's `onSubmit` share `submit`, which dispatches the address and closes the
 * screen if it is valid.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { leave } from '../../base/navigation/leave';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode, isStatePickerSupported } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { updateBillingAddress } from '../store/actions';
import { validateBillingAddress } from '../store/cardValidators';
import type { BillingAddress } from '../store/records';
import { getBillingAddress, getErrorMessage, getIsFetching } from '../store/selectors';
import { BillingAddressForm } from './BillingAddressForm';

export function BillingAddressManualScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  const showStatePicker = useSelector(isStatePickerSupported);
  const isFetching = useSelector(getIsFetching);
  // A message also makes the container scroll to its end, where the text stands just above the
  // button.
  const errorMessage = useSelector(getErrorMessage);
  // The selector runs on every render, as a hook must, but `useState` takes only its first value.
  // A later change in the store therefore doesn't overwrite what is being typed.
  const [address, setAddress] = useState<Partial<BillingAddress> | null>(
    useSelector(getBillingAddress) ?? null,
  );

  function submit() {
    dismissKeyboard();
    // Null only while no address was stored and nothing has been typed.
    if (!address) return;
    // Dispatched before the check, so an invalid address goes out as well; the check below decides
    // only whether the screen closes.
    dispatch(updateBillingAddress(address));
    if (!validateBillingAddress(address).isValid) return;
    // With the search beneath, unless a link led straight here.
    const search =
      navigation.state.routeName === 'ordersAddressManual'
        ? 'ordersAddressSearch'
        : 'addCardAddressSearch';
    // From 'ordersAddressManual' this tries to leave by way of 'ordersAddressSearch', and from any
    // other route by way of 'addCardAddressSearch'. If that doesn't succeed, it goes back from
    // this screen alone.
    if (!leave(search)) navigation.goBack();
  }

  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer
        scroll
        scrollToEnd={errorMessage !== undefined}
        isLoading={isFetching}
        header={t('cards.billingAddressContainer.header')}
      >
        <BillingAddressForm
          address={address}
          countryCode={countryCode}
          showStatePicker={showStatePicker}
          onAddressChange={setAddress}
          onSubmit={submit}
        />
        <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
        <TLButton testID="updateBtn" onPress={submit}>
          {t('cards.billingAddressContainer.buttonUpdate')}
        </TLButton>
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
