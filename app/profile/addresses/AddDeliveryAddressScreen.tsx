import { useState } from 'react';
import type { ScreenProps } from '../../base/navigation/table';
import { AddressSearchContainer } from '../../register/AddressSearchContainer';
import { NewAddressFrame } from './NewAddressFrame';
import { useNewAddress } from './useNewAddress';

export function AddDeliveryAddressScreen({ navigation }: ScreenProps<'addDeliveryAddress'>) {
  const typed = useNewAddress(navigation);
  const { address } = typed;
  // The search keeps its text and its choice to itself: it is emptied by beginning anew.
  const [search, setSearch] = useState(0);

  function enterByHand() {
    typed.carryTo('addDeliveryAddressForm');
    setSearch(search + 1);
  }

  return (
    <NewAddressFrame typed={typed} onSave={address && (() => typed.save(address))}>
      <AddressSearchContainer
        key={search}
        isScreenFocused={() => false}
        navigateToManualEntry={enterByHand}
        onSelectedAddress={(chosen) => typed.change({ address: chosen })}
        onSelectionCleared={() => typed.change({ address: undefined })}
      />
    </NewAddressFrame>
  );
}
