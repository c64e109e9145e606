import { cities } from '../../../server/shop/cities';
import { toWorld } from './projection';

const EQUATOR_KM = 40_075;
/** All of a city's shops lie within it. */
const RADIUS_KM = 30;

/** The cities of the local service's shops, on the world's square. */
export const towns = Object.values(cities)
  .flat()
  .map((city) => ({
    name: city.name,
    ...toWorld(city),
    radius: RADIUS_KM / (EQUATOR_KM * Math.cos((city.latitude * Math.PI) / 180)),
  }));

export type Town = (typeof towns)[number];
