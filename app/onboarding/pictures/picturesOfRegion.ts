/*
 * Says for each region which shops and photos the onboarding pages show. The pages look up
 * `settings.defaultRegion` here, and `Record<Region, Pictures>` makes the compiler ask for an
 * entry when a region is added.
 */
import type { Region } from '../../base/settings';
import type { Merchant } from './merchants';
import type { PhotoName } from './photos';

interface Pictures {
  /**
   * In order of display, four to a row. Only the first eight appear on phones that are not large,
   * so the ones that matter belong there. The names are also keys, so none may repeat within a
   * row.
   */
  merchants: readonly Merchant[];
  /** Each with the shop that sells what it shows. */
  photos: readonly (readonly [PhotoName, Merchant])[];
}

export const picturesOfRegion: Record<Region, Pictures> = {
  NORTH_AMERICA: {
    merchants: [
      'Finishline',
      'Shein',
      'A',
      'B',
      'Adidas',
      'BedBathBeyond',
      'Ulta',
      'Goat',
      'Crocs',
      'RayBan',
      'FlightClub',
      'Dillards',
    ],
    photos: [
      ['US-p1', 'Finishline'],
      ['US-p2', 'Dillards'],
      ['US-p3', 'Goat'],
      ['US-p4', 'OldNavy'],
    ],
  },
  OCEANIA: {
    merchants: [
      'Target',
      'Shein',
      'JBHifi',
      'Asos',
      'Adidas',
      'Kmart',
      'Catch',
      'C',
      'ebay',
      'TOMS',
      'Myer',
      'rebel',
    ],
    photos: [
      ['AU-p1', 'Adidas'],
      ['AU-p2', 'rebel'],
      ['AU-p3', 'JBHifi'],
      ['AU-p4', 'BIGW'],
    ],
  },
  EUROPE: {
    merchants: [
      'D',
      'Shein',
      'FootLocker',
      'MandMDirect',
      'allsole',
      'Pandora',
      'HiSmile',
      'GYMSHARK',
      'C',
      'SCOTTS',
      'REISS',
      'QUIZ',
    ],
    photos: [
      ['GB-p1', 'FootLocker'],
      ['GB-p2', 'MandMDirect'],
      ['GB-p3', 'D'],
      ['GB-p4', 'Asos'],
    ],
  },
};
