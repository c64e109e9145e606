/*
 * Lets the consumer type an address and hands it over once it is complete. The form reports each
 * change as a whole address, which is kept here and passed back down as the value to show.
 * Confirming sends that address up with a one-line description, and an error from the address
 * check in the store holds the button back.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type ConsumerAddress, getAddressConfig } from '../../profile/store/addresses';
import { getConsumer } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLKeyboardAwareScrollView } from '../../ui/inputs/TLKeyboardAwareScrollView';
import { atoms } from '../../ui/theme/theme';
import type { AddressChoice } from '../AddressChoice';
import { resetAddressErrors } from '../address-validation/store/actions';
import { getAddressRefusal } from '../address-validation/store/selectors';
import { RegisterAddressForm } from './RegisterAddressForm';

interface Props {
  /** What the form begins with. */
  address?: ConsumerAddress;
  onConfirm: (choice: Omit<AddressChoice, 'isSearchEntry'>) => void;
  navigateToSearchEntry: () => void;
}

/** The address sheet's view for typing by hand. */
export function AddressFormContainer({ address: given, onConfirm, navigateToSearchEntry }: Props) {
  const countryCode = useSelector((state: StoreState) => getConsumer(state).countryCode);
  const { errorMessage } = useSelector(getAddressRefusal);
  const dispatch = useDispatch();
  const [edited, setEdited] = useState<ConsumerAddress>();
  // The first edit takes over from the given address for good, so a later change of the prop does
  // not overwrite typing.
  const address = edited ?? given ?? {};
  const { line1, suburb, state, postcode = '' } = address;
  // The second address line may stay empty. With a minimum of 4, "300" keeps the button disabled
  // and "3000" enables it.
  const isComplete =
    line1 && suburb && state && postcode.length >= getAddressConfig(countryCode).minPostCodeLength;

  // A refusal of what was typed here is not about the address that the screen beneath shows.
  const isEdited = edited !== undefined;
  // The clean-up exists only after an edit, and `isEdited` then stays true, so the reset runs on
  // leaving and not at each keystroke.
  useEffect(() => {
    if (isEdited) return () => void dispatch(resetAddressErrors());
  }, [isEdited, dispatch]);

  const confirm = () =>
    onConfirm({ selectedAddress: address, description: `${line1}, ${suburb}, ${state}` });

  return (
    <TLKeyboardAwareScrollView>
      <RegisterAddressForm
        address={address}
        onAddressChange={setEdited}
        navigateToSearchEntry={navigateToSearchEntry}
      />
      <TLButton
        I18nId="register.registerAddressBottomSheet.confirmAddress"
        testID="confirmAddress"
        disabled={!isComplete || Boolean(errorMessage)}
        style={[atoms.mt2, atoms.mb4]}
        onPress={confirm}
      />
    </TLKeyboardAwareScrollView>
  );
}
