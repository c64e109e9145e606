import { expect, onTestFinished, test, vi } from 'vitest';
import { startOwnService } from '../../../tests/startOwnService';
import { setSettings, settings } from '../../base/settings';
import { phonePart } from '../../platform/phonePart';
import { lookupAddress } from './lookupAddress';
import { searchAddress } from './searchAddress';

const service = await startOwnService();
setSettings(phonePart('host').appSettings());

test.each([
  [
    'AU',
    '5/12 wat',
    { line1: '5/12 Wattle Lane', suburb: 'Brunswick', state: 'VIC', postcode: '3056' },
  ],
  [
    'AU',
    'Cobb & Dr',
    { line1: '3 Cobb & Dray Road', suburb: 'Bathurst', state: 'NSW', postcode: '2795' },
  ],
  ['AU', 'Spinifex', { line1: '90 Spinifex Track', suburb: 'Larrimah', state: 'NT', postcode: '' }],
  [
    'NZ',
    '2/7',
    { line1: '2/7 Kauri Road', suburb: 'Ponsonby', state: 'Auckland', postcode: '1011' },
  ],
  [
    'US',
    'Apt',
    {
      line1: '480 Juniper Street',
      line2: 'Apt 3',
      suburb: 'Portland',
      state: 'OR',
      postcode: '97205',
    },
  ],
  [
    'GB',
    'PO Box',
    { line1: 'PO Box 12', suburb: 'York', state: 'North Yorkshire', postcode: 'YO1 7HH' },
  ],
  [
    'GB',
    'Thimble',
    { line1: '41 Thimble Street', suburb: 'London', state: 'London', postcode: 'N1 7GU' },
  ],
])('%s: "%s" finds one address', async (countryCode, text, address) => {
  const found = await searchAddress(text, countryCode);
  const addresses = await Promise.all(found.map(({ id }) => lookupAddress(id)));
  expect(addresses).toEqual([{ ...address, countryCode }]);
});

test('nothing typed asks nothing, and nothing found is no failure', async () => {
  const before = (await service.requests()).length;
  expect(await searchAddress('', 'AU')).toEqual([]);
  expect(await service.requests()).toHaveLength(before);
  expect(await searchAddress('Wattle #5', 'AU')).toEqual([]);
});

test('an unknown place, a place without a street and a refused search fail', async () => {
  await expect(lookupAddress('unknown')).rejects.toEqual({ status: 'NOT_FOUND' });

  const body = { status: 'OK', result: { address_components: [] } };
  await service.replyNext('GET maps/api/place/details/json', { status: 200, body });
  await expect(lookupAddress('place-au-1')).rejects.toThrow('no street');

  setSettings({ ...settings, places: { ...settings.places, key: 'wrong' } });
  await expect(searchAddress('12', 'AU')).rejects.toMatchObject({ status: 'REQUEST_DENIED' });
});

test('a look-up without an answer fails in the end', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await service.hold('GET maps/api/place/details/json');
  const ended = vi.fn();
  lookupAddress('place-au-1').catch(ended);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(ended).toHaveBeenCalledOnce();
});
