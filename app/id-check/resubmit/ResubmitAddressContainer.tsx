/*
 * Takes a corrected address and sends it as a profile update. The edits live in local state until
 * they are submitted, while the progress and the error message come from the store.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { clearUpdateFinished, updateConsumerProfile } from '../../profile/store/consumerActions';
import { getAddress, getErrorMessage } from '../../profile/store/consumerSelectors';
import { AddressForm } from '../../register/AddressForm';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { emptyAddress } from '../shared/emptyAddress';
import { Page } from '../shared/Page';
import { getIsUpdatingProfile } from '../store/selectors';

export function ResubmitAddressContainer({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // Seeded from the stored address on the first render, or from emptyAddress if there is none;
  // later store changes leave the typed address alone.
  const [address, setAddress] = useState<ConsumerAddress>(useSelector(getAddress) ?? emptyAddress);
  const errorMessage = useSelector(getErrorMessage);
  const isUpdating = useSelector(getIsUpdatingProfile);
  // React takes what an effect returns for its cleanup, so void discards the dispatched action.
  // With a stable dispatch this runs on mount and not after each edit.
  useEffect(() => void dispatch(clearUpdateFinished()), [dispatch]);

  function resubmit() {
    // Needed besides the disabled button, because the address form calls resubmit directly.
    if (isUpdating) return;
    dismissKeyboard();
    dispatch(updateConsumerProfile(address));
  }

  // The error is drawn below the form, so the page is told to scroll to its end once there is one
  // to read.
  return (
    <Page isUnderHeader scrollToEnd={Boolean(errorMessage)}>
      <TLHeader>{t('idCheck.resubmitAddress.header')}</TLHeader>
      <AddressForm
        address={address}
        onAddressChange={setAddress}
        onSubmit={resubmit}
        isScreenFocused={navigation.isFocused}
      />
      {errorMessage ? <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText> : null}
      <TLButton
        I18nId="idCheck.resubmitAddress.button"
        disabled={isUpdating}
        style={atoms.mt4}
        onPress={resubmit}
      />
    </Page>
  );
}
