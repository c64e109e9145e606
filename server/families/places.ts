import type { Call, Family } from '../Family';
import { LOCAL_PLACES_KEY } from '../places/placesKey';
import { describePlace, type Place, samplePlaces } from '../places/samplePlaces';

/** Stands in for the maps service, which tells of a failure in `status` and not by the reply's. */
export const places: Family = (routes) => {
  routes.get('/maps/api/place/autocomplete/json', (c) => {
    if (!hasKey(c)) return c.json({ status: 'REQUEST_DENIED', predictions: [] });
    const { input = '', components } = c.req.query();
    const predictions = samplePlaces
      .filter(({ countryCode }) => components === `country:${countryCode.toLowerCase()}`)
      .map((place) => ({ place_id: place.id, description: describePlace(place) }))
      .filter(({ description }) => description.toLowerCase().includes(input.toLowerCase()));
    return c.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
  });

  routes.get('/maps/api/place/details/json', (c) => {
    if (!hasKey(c)) return c.json({ status: 'REQUEST_DENIED' });
    const place = samplePlaces.find(({ id }) => id === c.req.query('placeid'));
    if (!place) return c.json({ status: 'NOT_FOUND' });
    const result = { address_components: componentsOf(place), place_id: place.id };
    return c.json({ status: 'OK', result });
  });
};

const hasKey = (c: Call) => c.req.query('key') === LOCAL_PLACES_KEY;

const componentsOf = (place: Place) =>
  Object.entries({
    subpremise: place.unit,
    street_number: place.number,
    route: place.street,
    ...areasOf(place),
    country: place.countryCode,
    postal_code: place.postcode,
  })
    .filter(([, name]) => name)
    .map(([type, name]) => ({ long_name: name, short_name: name, types: [type] }));

function areasOf({ countryCode, locality, area }: Place): Record<string, string> {
  if (countryCode === 'NZ') return { sublocality: locality, locality: area };
  if (countryCode === 'GB') return { postal_town: locality, administrative_area_level_2: area };
  return { locality, administrative_area_level_1: area };
}
