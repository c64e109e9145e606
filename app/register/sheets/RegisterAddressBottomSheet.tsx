/*
 * Shows the residential address sheet and switches between a search and a form, starting with the
 * form unless asked otherwise. Both views report to `note`, which gathers the parts until an
 * address and its description are there, then closes the sheet and passes the choice to the
 * caller. The parts live in refs, so they survive a switch of view and are up to date when
 * callbacks come in quick succession.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLKeyboardAwareScrollView } from '../../ui/inputs/TLKeyboardAwareScrollView';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { atoms } from '../../ui/theme/theme';
import type { AddressChoice } from '../AddressChoice';
import { AddressSearchContainer } from '../AddressSearchContainer';
import { AddressFormContainer } from './AddressFormContainer';

declare global {
  interface RouteParameters {
    registerAddressBottomSheet: {
      /** Called once, after the sheet has closed with an address. */
      onSelect: (choice: AddressChoice) => void;
      searchEntryFocused?: boolean;
      /** What the form for typing by hand begins with. */
      address?: ConsumerAddress;
    };
  }
}

/** Asks for the residential address, by search or by hand. */
export function RegisterAddressBottomSheet({
  navigation,
  onSelect,
  searchEntryFocused = false,
  address,
}: ScreenProps<'registerAddressBottomSheet'>) {
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  const { height } = useWindowDimensions();
  const [isSearchEntry, setIsSearchEntry] = useState(searchEntryFocused);
  const choice = useRef<Partial<AddressChoice>>({});
  // Set before anything else happens on completion, so a late or repeated report can't go back a
  // second time or call `onSelect` twice.
  const isDone = useRef(false);

  /** By search the description comes with the press, and the address with its look-up. */
  function note(part: Partial<AddressChoice>) {
    // `{ description }` alone returns early, and `{ selectedAddress }` then completes the pair.
    // The form gives both in one call. A cleared selection writes undefined over the old address,
    // so that address can't be joined to the next description.
    const { selectedAddress, description } = Object.assign(choice.current, part);
    if (!selectedAddress || !description || isDone.current) return;
    isDone.current = true;
    dismissKeyboard();
    // The sheet goes first, so navigation done by `onSelect` starts from the screen beneath and is
    // not undone by this step back.
    navigation.goBack();
    onSelect({ selectedAddress, description, isSearchEntry });
  }

  return (
    <TLBottomSheet
      title={t('register.registerAddressBottomSheet.residentialAddress')}
      showCloseButton
      hidePill
      onClose={dismissKeyboard}
    >
      <View style={[atoms.ph3, { height: 0.8 * height }]}>
        {isSearchEntry ? (
          <TLKeyboardAwareScrollView>
            <AddressSearchContainer
              v1Design={!isRedesigned}
              getAddressDescription={(description) => note({ description })}
              onSelectedAddress={(selectedAddress) => note({ selectedAddress })}
              onSelectionCleared={() => note({ selectedAddress: undefined })}
              navigateToManualEntry={() => setIsSearchEntry(false)}
            />
          </TLKeyboardAwareScrollView>
        ) : (
          <AddressFormContainer
            address={address}
            onConfirm={note}
            navigateToSearchEntry={() => setIsSearchEntry(true)}
          />
        )}
      </View>
    </TLBottomSheet>
  );
}
