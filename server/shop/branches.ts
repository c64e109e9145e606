/*
 * Invents the street locations of a country's shops and measures distances between points. For
 * each city it lays out high streets around the centre, then places branches near them, going
 * round the shops that have locations. The dice are seeded by country, so the same branches come
 * out at every start. Because the draws form one sequence, adding, removing or reordering a draw
 * changes what follows it. The result is made once per country and then shared.
 */
import type { CountryCode } from '../../app/base/settings';
import { countryCodes } from '../countries';
import { catalogueOf, type Shop } from './catalogue';
import { type Chance, chance, round } from './chance';
import { type City, cities } from './cities';
import { streetWords } from './words';

export interface Point {
  latitude: number;
  longitude: number;
}

/** One of a shop's locations. */
export interface Branch extends Point {
  id: string;
  shop: Shop;
  address: string;
}

/**
 * Matches the radius of 6371 km used below: 2π × 6371 / 360 is about 111.2.
 */
const KM_PER_DEGREE = 111.2;
const IN_HOME_CITY = 400;
const IN_OTHER_CITY = 160;
const HIGH_STREETS = 30;
/** These lie within the radius that the map first searches. */
const INNER_STREETS = 12;

const made = new Map<CountryCode, Branch[]>();

export function branchesOf(country: CountryCode) {
  const branches = made.get(country) ?? makeBranches(country);
  made.set(country, branches);
  return branches;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function kilometresBetween(a: Point, b: Point) {
  // Squaring the sine makes the order of the points irrelevant and copes with the date line:
  // longitudes 179 and -179 differ by 358 degrees but count as 2.
  const half = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const chord =
    half(b.latitude - a.latitude) +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * half(b.longitude - a.longitude);
  // Rounding can lift the sum slightly above 1 for opposite points, and asin would then give NaN.
  return 2 * 6371 * Math.asin(Math.sqrt(Math.min(1, chord)));
}

function makeBranches(country: CountryCode): Branch[] {
  const nation = countryCodes.indexOf(country) + 1;
  const dice = chance(nation);
  const shops = catalogueOf(country).shops.filter((shop) => shop.hasLocations);
  return cities[country].flatMap((city, cityPlace) => {
    const streets = Array.from({ length: HIGH_STREETS }, (_, n) => highStreet(city, n, dice));
    return Array.from({ length: cityPlace === 0 ? IN_HOME_CITY : IN_OTHER_CITY }, (_, n) => {
      // Every shop's first branch is in the inner city; most stand on a high street, some alone.
      const isInner = n < shops.length;
      const street = dice.pick(
        isInner ? streets.slice(0, INNER_STREETS) : streets.slice(INNER_STREETS),
      );
      const standsAlone = n % 8 === 0;
      // In kilometres: a lone branch lies well off the street it was drawn for and gets a street
      // name of its own, the others stand 20 to 160 metres from the street's point.
      const away = standsAlone ? dice.between(0.5, 1.8) : dice.between(0.02, 0.16);
      const streetName = standsAlone ? inventStreet(dice) : street.name;
      // A function, not a string, so that each "#" draws its own digit from 1 to 9: "VIC 30##" may
      // become "VIC 3047".
      const ending = city.ending.replaceAll('#', () => String(1 + dice.below(9)));
      return {
        id: `7${nation * 100_000 + cityPlace * 1000 + n}`, // no consumer has such an id
        shop: round(shops, n),
        address: `${1 + dice.below(240)} ${streetName}, ${city.name} ${ending}`,
        ...stepFrom(street, away, dice.between(0, 360)),
      };
    });
  });
}

/** They wind outwards from the centre. */
function highStreet(city: City, place: number, dice: Chance) {
  // The inner streets lie 0.4 to 5.9 km out, the others 9.6 to 23.2 km. With at most 1.8 km added,
  // an inner branch stays within about 7.7 km of the centre.
  const away = place < INNER_STREETS ? 0.4 + place * 0.5 : place * 0.8;
  return { name: inventStreet(dice), ...stepFrom(city, away, place * 137.5 + dice.below(30)) };
}

const inventStreet = (dice: Chance) =>
  `${dice.pick(streetWords)} ${dice.pick(['Street', 'Street', 'Road', 'Avenue', 'Lane'])}`;

function stepFrom({ latitude, longitude }: Point, kilometres: number, bearing: number): Point {
  const degrees = kilometres / KM_PER_DEGREE;
  // A degree of longitude shrinks with the cosine of the latitude, hence the division. This treats
  // the ground as flat, which suits steps of some kilometres but not places near a pole.
  const east = (degrees * Math.sin(radians(bearing))) / Math.cos(radians(latitude));
  return {
    latitude: Number((latitude + degrees * Math.cos(radians(bearing))).toFixed(6)),
    longitude: Number((longitude + east).toFixed(6)),
  };
}
