import type { ConsumerAddress } from '../../profile/store/addresses';
import { type AddressComponent, placeDetails } from './placeRequests';

/** The address of a suggestion. Fails when the place is unknown or lies in no street. */
export async function lookupAddress(placeId: string): Promise<ConsumerAddress> {
  const reply = await placeDetails(placeId);
  if (reply.status !== 'OK') throw reply;
  const components = reply.result?.address_components ?? [];
  const read: Read = (type, name = 'long_name') =>
    components.find(({ types }) => types.includes(type))?.[name] ?? '';
  if (!read('route')) throw new Error('The place lies in no street.');

  const countryCode = read('country', 'short_name');
  return {
    ...linesOf(read, countryCode),
    ...areaOf(read, countryCode),
    postcode: read('postal_code'),
    countryCode,
  };
}

type Read = (type: string, name?: Exclude<keyof AddressComponent, 'types'>) => string;

function linesOf(read: Read, countryCode: string) {
  const unit = read('subpremise');
  const street = `${read('street_number')} ${read('route')}`.trim();
  if (!unit) return { line1: street };
  const isUnitFirst = countryCode === 'AU' || countryCode === 'NZ';
  return isUnitFirst ? { line1: `${unit}/${street}` } : { line1: street, line2: unit };
}

function areaOf(read: Read, countryCode: string) {
  if (countryCode === 'NZ') return { suburb: read('sublocality'), state: read('locality') };
  if (countryCode === 'GB') {
    const town = read('postal_town');
    return { suburb: town, state: read('administrative_area_level_2') || town };
  }
  return { suburb: read('locality'), state: read('administrative_area_level_1', 'short_name') };
}
