import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { clearError } from '../base/workflows/clearError';
import { t } from '../i18n/translator';
import { type ConsumerAddress, getAddressConfig } from '../profile/store/addresses';
import { TLValidatedTextInput } from '../ui/inputs/TLValidatedTextInput';
import type { AddressChoice } from './AddressChoice';
import { resetAddressErrors } from './address-validation/store/actions';
import { getAddressRefusal } from './address-validation/store/selectors';
import { useDispatchOnLeave } from './forms/useDispatchOnLeave';

export interface ResidentialAddress {
  address: ConsumerAddress;
  /** In one line; empty until an address is chosen. */
  text: string;
  /** The view that the sheet opens on. */
  isSearchEntry: boolean;
}

interface Props {
  value: ResidentialAddress;
  /** What the service said about the address. */
  error?: string | null;
  onChange: (value: ResidentialAddress) => void;
}

/** Looks like a text field, but its address comes from the sheet that it opens. */
export function ResidentialAddressField({ value, error, onChange }: Props) {
  const refusal = useSelector(getAddressRefusal).errorMessage;
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const field = useRef<TextInput>(null);
  useDispatchOnLeave(resetAddressErrors);

  function onSelect({ selectedAddress: address, description, isSearchEntry }: AddressChoice) {
    dispatch(resetAddressErrors());
    getAddressConfig(address.countryCode).addressFormat(address, description, (text) =>
      onChange({ address, text, isSearchEntry }),
    );
  }
  function openSheet() {
    // A browser would give the focus back when the sheet closes, and so open it again.
    field.current?.blur();
    dispatch(clearError());
    navigation.navigate('registerAddressBottomSheet', {
      onSelect,
      searchEntryFocused: value.isSearchEntry,
      address: value.address,
    });
  }

  return (
    <TLValidatedTextInput
      ref={field}
      placeholder={t('register.nameContainer.addressPlaceholder')}
      autoCorrect={false}
      showSoftInputOnFocus={false}
      value={value.text}
      error={error || refusal}
      onFocus={openSheet}
    />
  );
}
