import { placeAutocomplete } from './placeRequests';

export interface PlaceSuggestion {
  id: string;
  /** The address in one line. */
  description: string;
}

export async function searchAddress(
  text: string,
  countryCode?: string,
): Promise<PlaceSuggestion[]> {
  if (!text) return [];
  const reply = await placeAutocomplete(text, countryCode);
  if (reply.status !== 'OK' && reply.status !== 'ZERO_RESULTS') throw reply;
  return (reply.predictions ?? []).map(({ place_id, description }) => ({
    id: place_id,
    description,
  }));
}
