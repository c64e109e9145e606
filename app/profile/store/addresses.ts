import type { CountryCode } from '../../base/settings';

/** The residential address, and what the address search and the manual form give. */
export interface ConsumerAddress {
  line1?: string;
  line2?: string;
  suburb?: string;
  /** State or province; county in Great Britain, city in New Zealand. */
  state?: string;
  postcode?: string;
  countryCode?: string;
  id?: string;
  description?: string;
  street1?: string;
  street2?: string;
}

/** Where parcels go. */
export interface DeliveryAddress {
  id: number;
  name: string;
  phoneNumber: string;
  preferred: boolean;
  address1: string;
  address2?: string;
  suburb?: string;
  state?: string;
  postcode?: string;
  countryCode?: string;
}

/** The address that belongs to a card. */
export interface BillingAddress {
  street1: string;
  street2: string;
  city?: string;
  state?: string;
  postcode?: string;
  country?: string;
}

interface CardFormAddress extends ConsumerAddress {
  city?: string;
}

const shared = {
  /** Gives the chosen address in one line, or the text it was found by when it has no postcode. */
  addressFormat(
    { line1, suburb, state, postcode }: ConsumerAddress,
    description: string,
    callback: (line: string) => void,
  ) {
    callback(postcode ? `${line1}, ${suburb}, ${state} ${postcode}` : description);
  },
};

const configs = {
  AU: {
    showAddressLine2: true,
    minPostCodeLength: 4,
    maxPostCodeLength: 4,
    keyboardType: 'numeric',
  },
  CA: {
    showAddressLine2: true,
    minPostCodeLength: 3,
    maxPostCodeLength: 7,
    keyboardType: 'default',
  },
  NZ: {
    showAddressLine2: false,
    minPostCodeLength: 4,
    maxPostCodeLength: 4,
    keyboardType: 'numeric',
  },
  GB: {
    showAddressLine2: true,
    minPostCodeLength: 5,
    maxPostCodeLength: 8,
    keyboardType: 'default',
  },
  US: {
    showAddressLine2: true,
    minPostCodeLength: 3,
    maxPostCodeLength: 5,
    keyboardType: 'numeric',
  },
} as const satisfies Record<CountryCode, unknown>;

/** How addresses are typed in a country. An unknown country has Australia's. */
export const getAddressConfig = (countryCode?: string | null) => ({
  ...shared,
  ...(configs[countryCode as CountryCode] ?? configs.AU),
});

export const mapToBillingAddress = (
  address?: CardFormAddress | null,
  countryCode?: string,
): BillingAddress => ({
  street1: address?.line1 ?? address?.street1 ?? '',
  street2: address?.line2 ?? address?.street2 ?? '',
  city: address?.suburb ?? address?.city ?? address?.state,
  state: address?.state,
  postcode: address?.postcode,
  country: address?.countryCode ?? countryCode,
});

/** The caller adds name, phone number and whether it is the preferred one. */
export const mapToDeliveryAddress = (address: ConsumerAddress, countryCode?: string) => ({
  address1: address.line1 ?? address.street1 ?? '',
  address2: address.line2 ?? address.street2 ?? '',
  suburb: address.suburb ?? address.state,
  state: address.state,
  postcode: address.postcode,
  countryCode: address.countryCode ?? countryCode,
});

/** Cards have a billing address everywhere but in Australia and New Zealand. */
export const showBillingAddress = (countryCode?: string | null) =>
  countryCode !== 'AU' && countryCode !== 'NZ';

/** Error codes of the service that are about the address. */
export const addressErrorCodes: readonly string[] = [
  'postcode_invalid',
  'address_state_invalid',
  'address_suburb_required',
  'invalid_object',
];
