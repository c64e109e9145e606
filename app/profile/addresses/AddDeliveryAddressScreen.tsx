import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { AddressSearchContainer } from '../../register/AddressSearchContainer';
import { NewAddressFrame } from './NewAddressFrame';
import { useNewAddress } from './useNewAddress';

/** Between the field and the keyboard of a small phone. */
const ROOM_FOR_SUGGESTIONS = 130;

export function AddDeliveryAddressScreen({ navigation }: ScreenProps<'addDeliveryAddress'>) {
  const typed = useNewAddress(navigation);
  const { address } = typed;
  // The search keeps its text and its choice to itself: it is emptied by beginning anew.
  const [search, setSearch] = useState(0);
  const [isSearching, setIsSearching] = useState(false);

  function enterByHand() {
    typed.carryTo('addDeliveryAddressForm');
    setSearch(search + 1);
  }

  return (
    <NewAddressFrame
      typed={typed}
      extraScrollHeight={isSearching ? ROOM_FOR_SUGGESTIONS : 0}
      onSave={address && (() => typed.save(address))}
    >
      <View onFocus={() => setIsSearching(true)} onBlur={() => setIsSearching(false)}>
        <AddressSearchContainer
          key={search}
          isScreenFocused={() => false}
          navigateToManualEntry={enterByHand}
          onSelectedAddress={(chosen) => typed.change({ address: chosen })}
          onSelectionCleared={() => typed.change({ address: undefined })}
        />
      </View>
    </NewAddressFrame>
  );
}
