/*
 * Lists the cities in which branches are placed, with the centre of each and a pattern for the end
 * of its addresses. The order within a country carries meaning: the first city gets more branches
 * than the others, and a city's index goes into its branch ids. Moving a city therefore changes
 * ids as well as the generated places.
 */
import type { CountryCode } from '../../app/base/settings';

export interface City {
  name: string;
  /**
   * Degrees, negative in the south; distances of the high streets are measured from this point.
   */
  latitude: number;
  /**
   * Degrees, negative west of Greenwich.
   */
  longitude: number;
  /** What follows the name in an address; "#" stands for a digit. */
  ending: string;
}

/**
 * Positional, latitude before longitude, to keep the table below to one line per city.
 */
const city = (name: string, latitude: number, longitude: number, ending: string): City => ({
  name,
  latitude,
  longitude,
  ending,
});

/** Where the shops have branches. The seeded accounts live in the first city of their country. */
export const cities: Record<CountryCode, [City, ...City[]]> = {
  AU: [
    city('Melbourne', -37.8136, 144.9631, 'VIC 30##'),
    city('Sydney', -33.8688, 151.2093, 'NSW 20##'),
    city('Brisbane', -27.4698, 153.0251, 'QLD 40##'),
    city('Adelaide', -34.9285, 138.6007, 'SA 50##'),
    city('Perth', -31.9523, 115.8613, 'WA 60##'),
  ],
  NZ: [
    city('Auckland', -36.8485, 174.7633, '10##'),
    city('Wellington', -41.2866, 174.7756, '60##'),
    city('Christchurch', -43.5321, 172.6362, '80##'),
    city('Hamilton', -37.787, 175.2793, '32##'),
    city('Dunedin', -45.8788, 170.5028, '90##'),
  ],
  US: [
    city('Portland', 45.5152, -122.6784, 'OR 972##'),
    city('San Francisco', 37.7749, -122.4194, 'CA 941##'),
    city('Los Angeles', 34.0522, -118.2437, 'CA 900##'),
    city('Chicago', 41.8781, -87.6298, 'IL 606##'),
    city('New York', 40.7128, -74.006, 'NY 100##'),
  ],
  CA: [
    city('Ottawa', 45.4215, -75.6972, 'ON K#P #M#'),
    city('Toronto', 43.6532, -79.3832, 'ON M#V #T#'),
    city('Montréal', 45.5019, -73.5674, 'QC H#X #Y#'),
    city('Calgary', 51.0447, -114.0719, 'AB T#P #J#'),
    city('Vancouver', 49.2827, -123.1207, 'BC V#B #A#'),
  ],
  GB: [
    city('Leeds', 53.8008, -1.5491, 'LS# #AB'),
    city('London', 51.5072, -0.1276, 'SE# #PL'),
    city('Birmingham', 52.4862, -1.8904, 'B# #QT'),
    city('Bristol', 51.4545, -2.5879, 'BS# #HN'),
    city('Edinburgh', 55.9533, -3.1883, 'EH# #RW'),
  ],
};
