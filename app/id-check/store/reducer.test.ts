import { expect, test } from 'vitest';
import { FETCH_PASSPORT_COUNTRIES_SUCCESS } from './actions';
import { idCheckReducer } from './reducer';

test('a country without a name is not offered', () => {
  const data = { CH: 'Switzerland', FR: null, NZ: ['New Zealand'] };
  const { passportCountries } = idCheckReducer(undefined, {
    type: FETCH_PASSPORT_COUNTRIES_SUCCESS,
    data,
  });
  expect(passportCountries).toEqual({ CH: 'Switzerland' });
});
