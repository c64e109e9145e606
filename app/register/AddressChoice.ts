import type { ConsumerAddress } from '../profile/store/addresses';

/** What the address sheet hands to the screen that opened it. */
export interface AddressChoice {
  selectedAddress: ConsumerAddress;
  description: string;
  /** The view that the consumer ended on. */
  isSearchEntry: boolean;
}
