/*
 * Turns compact rows of text into a flat list of invented places, and writes a place as one line.
 * The list is built once, when the module loads, country by country in the order of the table. A
 * row's pieces are told apart by position alone, so each bar has to stay even where a piece is
 * empty. describePlace leaves the postcode out of its line.
 */
import type { CountryCode } from '../../app/base/settings';

/** An invented address, in the pieces that a maps service knows. */
export interface Place {
  id: string;
  countryCode: CountryCode;
  /**
   * Holds its own word where the row has one: "5" in Australia, but "Flat 2" in Great Britain.
   * Empty for a whole house.
   */
  unit: string;
  /**
   * Empty for a post-office box, whose full text stands in the street.
   */
  number: string;
  street: string;
  /** The suburb in New Zealand, the postal town in Great Britain. */
  locality: string;
  /** The state; the city in New Zealand, the county in Great Britain. */
  area: string;
  /**
   * Kept as text: "01852" would lose its zero as a number, and "K1P 5M7" is none. Empty for the
   * places without one.
   */
  postcode: string;
}

// Unit | number | street | locality | area | postcode. Each country has a unit, a post-office box, an "&" and a
// place without a postcode.
const rows: Record<CountryCode, string[]> = {
  AU: [
    '|12|Wattle Lane|Brunswick|VIC|3056',
    '5|12|Wattle Lane|Brunswick|VIC|3056',
    '|12|Waterlily Close|Manly|NSW|2095',
    '|48|Currawong Street|Paddington|QLD|4064',
    '|7|Banksia Rise|Fremantle|WA|6160',
    '|230|Kookaburra Parade|Glenelg|SA|5045',
    '|19|Saltbush Way|Sandy Bay|TAS|7005',
    '||PO Box 12|Braddon|ACT|2612',
    '|3|Cobb & Dray Road|Bathurst|NSW|2795',
    '|90|Spinifex Track|Larrimah|NT|',
  ],
  NZ: [
    '|7|Kauri Road|Ponsonby|Auckland|1011',
    '2|7|Kauri Road|Ponsonby|Auckland|1011',
    '|12|Waterfern Place|Karori|Wellington|6012',
    '|54|Fantail Street|Riccarton|Christchurch|8041',
    '|18|Kowhai Rise|Roslyn|Dunedin|9010',
    '|101|Tui Crescent|Claudelands|Hamilton|3214',
    '|33|Paua Lane|Ahuriri|Napier|4110',
    '||PO Box 12|Stoke|Nelson|7011',
    '|3|Flax & Fern Road|Greerton|Tauranga|3112',
    '|90|Tussock Track|Frankton|Queenstown|',
  ],
  US: [
    '|480|Juniper Street|Portland|OR|97205',
    'Apt 3|480|Juniper Street|Portland|OR|97205',
    '|12|Watercress Court|Austin|TX|78704',
    '|915|Bluejay Avenue|Madison|WI|53703',
    '|27|Sassafras Lane|Asheville|NC|28801',
    '|1400|Tidewater Drive|San Diego|CA|92109',
    '|66|Lantern Row|Washington|DC|20002',
    '||PO Box 12|Boise|ID|83701',
    '|3|Mill & Forge Road|Lowell|MA|01852',
    '|90|Sagebrush Trail|Ely|NV|',
  ],
  CA: [
    '|210|Maple Avenue|Ottawa|ON|K1P 5M7',
    'Unit 4|210|Maple Avenue|Ottawa|ON|K1P 5M7',
    '|12|Waterloon Crescent|Victoria|BC|V8V 1A1',
    '|75|Rue des Mésanges|Montréal|QC|H2X 1Y4',
    '|340|Chinook Drive|Calgary|AB|T2P 2M5',
    '|8|Puffin Lane|Gander|NL|A1V 1W6',
    '|52|Bison Street|Winnipeg|MB|R3C 0V8',
    '||PO Box 12|Halifax|NS|B3J 2L4',
    '|3|Birch & Pine Road|Regina|SK|S4P 3Y2',
    '|90|Caribou Trail|Dawson|YT|',
  ],
  GB: [
    '|3|Larkspur Mews|Leeds|West Yorkshire|LS1 4DY',
    'Flat 2|3|Larkspur Mews|Leeds|West Yorkshire|LS1 4DY',
    '|12|Watermint Row|Bath|Somerset|BA1 5AW',
    '|41|Thimble Street|London||N1 7GU',
    '|9|Foxglove Close|Norwich|Norfolk|NR2 1TF',
    '|118|Curlew Road|Exeter|Devon|EX4 3LS',
    '|26|Heather Wynd|Perth|Perth and Kinross|PH1 5EJ',
    '||PO Box 12|York|North Yorkshire|YO1 7HH',
    '|3|Hare & Hounds Lane|Ludlow|Shropshire|SY8 1AS',
    '|90|Moorland Track|Hexham|Northumberland|',
  ],
};

/**
 * Five countries with ten rows each give 50 places in one list.
 */
export const samplePlaces = (Object.keys(rows) as CountryCode[]).flatMap((countryCode) =>
  rows[countryCode].map((row, nth): Place => {
    // A blank piece is already an empty string after the split: "|90|Spinifex Track|Larrimah|NT|"
    // yields six pieces, the first and last empty. The defaults matter for a row with too few
    // bars, and they satisfy the type checker.
    const [unit = '', number = '', street = '', locality = '', area = '', postcode = ''] =
      row.split('|');
    // The first Australian row becomes "place-au-1". The number is the row's position, so a row
    // put in the middle shifts the ids of those after it; one added at the end changes none.
    const id = `place-${countryCode.toLowerCase()}-${nth + 1}`;
    return { id, countryCode, unit, number, street, locality, area, postcode };
  }),
);

/** The place in one line, as a suggestion shows it. */
export function describePlace({ countryCode, unit, number, street, locality, area }: Place) {
  // Without a number the text would begin with a space, as in " PO Box 12"; trim removes it.
  const house = `${number} ${street}`.trim();
  // Gives "5/12 Wattle Lane" in Australia and "Apt 3, 480 Juniper Street" in the United States.
  const beforeHouse = countryCode === 'AU' || countryCode === 'NZ' ? '/' : ', ';
  // Empty pieces are dropped before joining, so the London row without a county reads "41 Thimble
  // Street, London", with no comma left over.
  return [unit ? unit + beforeHouse + house : house, locality, area].filter(Boolean).join(', ');
}
