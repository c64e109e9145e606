import type { ConsumerAddress } from '../../profile/store/addresses';

export const emptyAddress: ConsumerAddress = {
  id: '',
  line1: '',
  line2: '',
  street1: '',
  street2: '',
  postcode: '',
  state: '',
  suburb: '',
  description: '',
  countryCode: '',
};
