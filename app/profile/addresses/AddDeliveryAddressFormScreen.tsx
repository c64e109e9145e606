import type { ScreenProps } from '../../base/navigation/table';
import { AddressForm } from '../../register/AddressForm';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { blankAddress } from './blankAddress';
import { NewAddressFrame } from './NewAddressFrame';
import { useNewAddress } from './useNewAddress';

export function AddDeliveryAddressFormScreen({
  navigation,
}: ScreenProps<'addDeliveryAddressForm'>) {
  const typed = useNewAddress(navigation);
  const { address = blankAddress } = typed;
  const save = () => typed.save({ ...address, postcode: address.postcode?.toUpperCase() });
  return (
    <NewAddressFrame
      typed={typed}
      link={
        <TLBlueLink
          I18nId="consumer.deliveryAddress.addDeliveryAddress.navigateToSearch"
          style={atoms.mt3}
          onPress={() => typed.carryTo('addDeliveryAddress')}
        />
      }
      onSave={save}
    >
      <AddressForm
        forShipping
        address={address}
        isScreenFocused={() => false}
        onAddressChange={(changed) => typed.change({ address: changed })}
        onSubmit={save}
      />
    </NewAddressFrame>
  );
}
