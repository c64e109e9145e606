import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';

const usual = { suburb: 'suburb', state: 'state', postcode: 'postcode' };

const names: Record<CountryCode, typeof usual> = {
  AU: usual,
  NZ: { ...usual, state: 'city' },
  GB: { ...usual, suburb: 'city', state: 'county' },
  US: { ...usual, suburb: 'city', postcode: 'zipcode' },
  CA: { ...usual, suburb: 'city' },
};

/** What the fields of an address are called in a country: of the consumer's own, or of one for parcels. */
export function addressLabels(countryCode: CountryCode | null, forShipping: boolean) {
  const { suburb, state, postcode } = (countryCode && names[countryCode]) || usual;
  const label = (name: string) => t(`cards.billingAddressForm.${name}`);
  return {
    line1: t(`consumer.deliveryAddress.${forShipping ? 'mainPage' : 'updateAddress'}.header`),
    line2: label('addressLine2'),
    suburb: label(suburb),
    state: label(state),
    postcode: label(postcode),
  };
}
