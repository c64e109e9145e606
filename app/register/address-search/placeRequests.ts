import { settings } from '../../base/settings';
import { send } from '../../platform/sending';
import { withTimeout } from '../../services/request/withTimeout';

// The maps service is not ours: it gets no token and none of our headers.

export interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

export const placeAutocomplete = (text: string, countryCode = 'AU') =>
  ask<{ predictions?: { place_id: string; description: string }[] }>('autocomplete', [
    `input=${encodeURIComponent(text)}`,
    `key=${settings.places.key}`,
    `components=country:${countryCode.toLowerCase()}`,
    'type=address',
  ]);

export const placeDetails = (placeId: string) =>
  ask<{ result?: { address_components?: AddressComponent[] } }>('details', [
    `placeid=${encodeURIComponent(placeId)}`,
    'fields=address_components,place_id',
    `key=${settings.places.key}`,
  ]);

async function ask<Reply>(call: string, query: string[]): Promise<Reply & { status?: string }> {
  const address = `${settings.places.host}maps/api/place/${call}/json?${query.join('&')}`;
  return (await withTimeout(send(address, { method: 'GET' }))).json();
}
