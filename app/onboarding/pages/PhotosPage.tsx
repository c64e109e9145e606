/*
 * Shows the region's photos in two rows under a title, with a heart and the logo of the selling
 * shop laid over each photo. The first two photos make the first row and whatever follows makes
 * the second, so the list is meant to hold four. Photo names serve as keys and must differ within
 * a row.
 */
import { View } from 'react-native';
import { isLargePhone } from '../../base/platformHelpers';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { Heart } from '../pictures/Heart';
import { MerchantLogo } from '../pictures/MerchantLogo';
import { Photo } from '../pictures/Photo';
import { picturesOfRegion } from '../pictures/picturesOfRegion';
import { PageTitle } from './PageTitle';

export function PhotosPage() {
  const { photos } = picturesOfRegion[settings.defaultRegion];
  return (
    <View style={[atoms.flx_i, atoms.jcsb]}>
      <PageTitle>{t('launch.taglines.2')}</PageTitle>
      <View style={grid}>
        {[photos.slice(0, 2), photos.slice(2)].map((row, nth) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <View key={nth} style={rowStyle}>
            {row.map(([photo, merchant]) => (
              <View key={photo} style={tile}>
                <Photo name={photo} />
                <View style={[atoms.absolute, { top: 8, right: 8 }]}>
                  <Heart />
                </View>
                <View style={logoTile}>
                  <MerchantLogo merchant={merchant} size={36} />
                </View>
              </View>
            ))}
          </View>
        ))}
      </View>
      <View />
    </View>
  );
}

// On a low screen the photos give way.
const grid = [atoms.mt3, { flexShrink: 1, gap: 8 }];
/**
 * The height is an upper bound in practice: `flexShrink` on both the grid and its rows lets them
 * get lower when the title needs the room.
 */
const rowStyle = [atoms.flx_row, { flexShrink: 1, gap: 8, height: isLargePhone ? 144 : 126 }];
const tile = [atoms.flx_i, atoms.bg_white, atoms.of_hidden, rounded(8)];
/**
 * The box of 48 leaves 6 on each side of the logo of 36.
 */
const logoTile = [
  atoms.absolute,
  atoms.aic,
  atoms.jcc,
  atoms.bg_white,
  rounded(8),
  { right: 2, bottom: 2, width: 48, height: 48 },
];
