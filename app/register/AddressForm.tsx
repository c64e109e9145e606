/*
 * Draws the address fields for the consumer's country from the props that useAddressFields
 * prepares. The form keeps no address of its own: each edit goes through the hook to the owner,
 * who passes the changed record back in.
 */
import { View } from 'react-native';
import type { CountryCode } from '../base/settings';
import { StatePicker } from '../payment-methods/StatePicker';
import { type ConsumerAddress, getAddressConfig } from '../profile/store/addresses';
import { TLValidatedInput } from '../ui/inputs/TLValidatedInput';
import { type EditedAddress, useAddressFields } from './address-form/useAddressFields';
import { resetAddressErrors } from './address-validation/store/actions';
import { useDispatchOnLeave } from './forms/useDispatchOnLeave';
import { useWhenShown } from './forms/useWhenShown';

interface Props<Address> extends EditedAddress<Address> {
  /** Asked once: true lets the first line take the focus. */
  isScreenFocused: () => boolean;
}

/** A street address typed by hand, with the fields of the consumer's country. */
export function AddressForm<Address extends ConsumerAddress>({
  isScreenFocused,
  ...edited
}: Props<Address>) {
  const { countryCode, showStatePicker, config, focus, line1, line2, suburb, state, postcode } =
    useAddressFields(edited);
  // The question is put when the form shows, not at render, so a form on a screen that is not in
  // front leaves the focus alone.
  useWhenShown(() => {
    if (isScreenFocused()) focus('line1');
  });
  // The refusal lives in the store and would outlast the form, so another address field could
  // start out with an old error.
  useDispatchOnLeave(resetAddressErrors);

  // The second line appears only where the country's config has one. The state is a picker or a
  // text field, and both take their ref and change handler from the same entry, so the focus order
  // and the edited record work alike for either.
  return (
    <View>
      <TLValidatedInput {...line1} />
      {config.showAddressLine2 && <TLValidatedInput {...line2} />}
      <TLValidatedInput {...suburb} />
      {showStatePicker ? (
        <StatePicker
          ref={state.ref}
          countryCode={countryCode}
          state={state.value}
          placeholder={state.placeholder}
          onStateSelected={(_field, value) => state.onChangeText(value)}
        />
      ) : (
        <TLValidatedInput {...state} />
      )}
      <TLValidatedInput {...postcode} maxLength={getMaxPostcodeLength(countryCode)} />
    </View>
  );
}

/** No limit while the country is not known. */
const getMaxPostcodeLength = (countryCode: CountryCode | null) =>
  countryCode ? getAddressConfig(countryCode).maxPostCodeLength : undefined;
