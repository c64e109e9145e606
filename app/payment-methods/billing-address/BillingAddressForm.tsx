/*
 * Draws the inputs of a billing address and holds no address itself: an edit goes through `change`
 * to `onAddressChange` and comes back as a new `address`. The inputs name their successors, from
 * street to postcode, so that the focus can move along them. The state is either picked from a
 * list or typed, as the parent decides.
 */
import { useEffect, useEffectEvent } from 'react';
import { t } from '../../i18n/translator';
import { type AddressPart, addressAutofill } from '../../platform/addressAutofill';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
import { useFieldChange } from '../../register/useFieldChange';
import { useFieldOrder } from '../../register/useFieldOrder';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { StatePicker } from '../StatePicker';
import type { BillingAddress } from '../store/records';

interface Props {
  address: Partial<BillingAddress> | null;
  countryCode?: string | null;
  showStatePicker: boolean;
  onAddressChange: (address: Partial<BillingAddress>) => void;
  onSubmit: () => void;
}

/**
 * The country isn't edited here. As `autofillParts` is a record over this type, a field added to
 * the address won't compile until it has an autofill part.
 */
type Field = Exclude<keyof BillingAddress, 'country'>;

const autofillParts: Record<Field, AddressPart> = {
  street1: 'line1',
  street2: 'line2',
  city: 'city',
  state: 'state',
  postcode: 'postcode',
};

export function BillingAddressForm({
  address,
  countryCode,
  showStatePicker,
  onAddressChange,
  onSubmit,
}: Props) {
  const { place, focus } = useFieldOrder<Field>();
  // An effect event sees the latest `focus` without being a dependency, so the effect below runs
  // on mount only and doesn't pull the focus back to the street later.
  const begin = useEffectEvent(() => focus('street1'));
  useEffect(() => runAfterInteractions(() => begin()), []);

  // Null counts as an empty address, so the first edit has something to build on.
  const change = useFieldChange(address ?? {}, onAddressChange);

  // `place` is spread after the return key and submit handler, so it can replace them for a field
  // that has a successor. The postcode names none. Field and label are separate since they can
  // differ: `state` is labelled as a county for GB.
  const input = (field: Field, label: string, next?: Field) => (
    <TLValidatedInput
      returnKeyType="go"
      onSubmitEditing={onSubmit}
      {...place(field, next)}
      {...addressAutofill(autofillParts[field])}
      accessibilityLabel={field}
      placeholder={t(`cards.billingAddressForm.${label}`)}
      value={address?.[field] ?? ''}
      onChangeText={(text) => change(field, text)}
    />
  );

  return (
    <>
      {input('street1', 'street', 'street2')}
      {input('street2', 'streetLine2', 'city')}
      {input('city', 'city', 'state')}
      {showStatePicker ? (
        <StatePicker
          state={address?.state}
          countryCode={countryCode}
          placeholder={t('cards.billingAddressForm.state')}
          onStateSelected={change}
        />
      ) : (
        input('state', countryCode === 'GB' ? 'county' : 'state', 'postcode')
      )}
      {input('postcode', 'postcode')}
    </>
  );
}
