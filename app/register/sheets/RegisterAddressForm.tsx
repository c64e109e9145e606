/*
 * Draws the inputs of a typed address from the field props that `useAddressFields` prepares for
 * the country. The country's settings decide whether there is a second line, whether the state is
 * picked or typed, and how long the postcode may be. The address itself stays with the owner,
 * which receives changes through the props passed on to the hook.
 */
import { View } from 'react-native';
import { dismissKeyboard } from '../../platform/keyboard';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { type EditedAddress, useAddressFields } from '../address-form/useAddressFields';
import { RegisterStateInput } from './RegisterStateInput';

interface Props extends EditedAddress<ConsumerAddress> {
  navigateToSearchEntry?: () => void;
}

/** The address form of the redesigned screens. */
export function RegisterAddressForm({ navigateToSearchEntry, ...edited }: Props) {
  const { countryCode, showStatePicker, config, line1, line2, suburb, state, postcode } =
    useAddressFields(edited, { editClearsRefusal: true });

  // Replaces the postcode's own handler and so must still call it, or the typed text would be
  // lost.
  function typePostcode(text: string) {
    // The input's `maxLength` uses the same limit, so equality is enough: with a limit of 4, the
    // fourth character closes the keyboard.
    if (text.length === config.maxPostCodeLength) dismissKeyboard();
    postcode.onChangeText(text);
  }
  function searchInstead() {
    // The link is drawn even without a handler. Pressing it then just logs the event.
    navigateToSearchEntry?.();
    ProductAnalytics.logEvent('Onboarding - AddressSearchEntry - Clicked');
  }

  return (
    <View>
      <TLValidatedTextInput {...line1} autoFocus />
      {config.showAddressLine2 && <TLValidatedTextInput {...line2} />}
      <TLValidatedTextInput {...suburb} />
      {showStatePicker ? (
        <RegisterStateInput
          ref={state.ref}
          accessibilityLabel={state.accessibilityLabel}
          countryCode={countryCode}
          placeholder={state.placeholder}
          value={state.value}
          onChange={({ value }) => state.onChangeText(value)}
        />
      ) : (
        <TLValidatedTextInput {...state} />
      )}
      <TLValidatedTextInput
        {...postcode}
        maxLength={config.maxPostCodeLength}
        onChangeText={typePostcode}
      />
      <View style={[atoms.asfs, atoms.mv3]}>
        <TLBlueLink I18nId="address.blueLink.search" onPress={searchInstead} />
      </View>
    </View>
  );
}
