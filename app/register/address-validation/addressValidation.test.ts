import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { setRegionData } from '../../profile/store/consumerActions';
import { addressValidationRootSaga } from '../doAddressValidation';
import { addressClientSideValidation, resetAddressErrors } from './store/actions';
import { validatePOBoxPresence } from './validatePOBoxPresence';

test.each([
  ['AU', 'PO Box 12', false],
  ['AU', 'Unit 3, P.O. Box 12', false],
  ['GB', 'post office box 12', false],
  ['GB', 'POBox 12', false],
  ['AU', 'PO 12', false],
  ['AU', 'Postcode 2000', false],
  ['AU', 'PB5', false],
  ['GB', 'P.O.B. 12', false],
  ['GB', 'Postbox 7', false],
  ['GB', '41 Postbridge Lane', true],
  ['GB', 'The Old Post Office, Post Office Buildings', true],
  ['GB', 'Flat P, Boxgrove House', true],
  ['AU', 'Block P Bayside Village', true],
  ['AU', 'Unit 4, 12 Post Office Place', true],
  ['AU', 'Shop P Binalong Road', true],
  ['NZ', '14 Postgate Drive', true],
  ['CA', '200 Promenade du Portage', true],
  ['AU', 'PB 5', false],
  ['AU', 'Postal Bin 3', false],
  ['AU', '12 Pitt Street', true],
  ['AU', '12 The Parade', true],
  ['GB', '12 Bobby Street', true],
  ['US', 'PO Box 12', true],
  ['US', 'parcel locker 12', false],
  [null, 'Parcel Locker 12', false],
])('%s: %s', (countryCode, line, isValid) => {
  expect(validatePOBoxPresence(line, countryCode).isValid).toBe(isValid);
});

test('the slice names the first refused line until it is typed anew', () => {
  const { dispatch, getState } = startStore([addressValidationRootSaga]);
  const refused = { line1: 'PO Box 1', line2: 'PO Box 2' };
  const check = (address: Parameters<typeof addressClientSideValidation>[0]) => {
    dispatch(addressClientSideValidation(address));
    return getState().address.errorKey;
  };
  expect(check(refused)).toBeNull(); // nobody's country is known
  dispatch(setRegionData('OCEANIA', 'AU'));
  expect(check(refused)).toBe('line1');
  expect(getState().address.errorMessage).toBe('Sorry we do not accept PO Box addresses');
  dispatch(resetAddressErrors());
  expect(getState().address).toEqual({ errorKey: null, errorMessage: null });
  expect(check({ line1: '12 Pitt Street', line2: 'Parcel Locker 2' })).toBe('line2');
  expect(check({ ...refused, forShipping: true })).toBeNull();
});
