/*
 * An address with each of its fields empty, to start from.
 */
import type { ConsumerAddress } from '../store/addresses';

export const blankAddress: ConsumerAddress = {
  line1: '',
  line2: '',
  suburb: '',
  state: '',
  postcode: '',
};
