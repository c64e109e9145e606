import { useEffect, useEffectEvent } from 'react';
import { useLatest } from '../../base/useLatest';
import { t } from '../../i18n/translator';
import { type AddressPart, addressAutofill } from '../../platform/addressAutofill';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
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
  const begin = useEffectEvent(() => focus('street1'));
  useEffect(() => runAfterInteractions(() => begin()), []);

  const latest = useLatest(address);
  /** Autofill changes several fields before the first change is drawn. */
  function change(field: Field, text: string) {
    latest.current = { ...latest.current, [field]: text };
    onAddressChange(latest.current);
  }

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
