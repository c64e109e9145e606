import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { isLargePhone } from '../../shell/platformHelpers';
import { settings } from '../../shell/settings';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { Heart } from '../pictures/Heart';
import { MerchantLogo } from '../pictures/MerchantLogo';
import { Photo } from '../pictures/Photo';
import { picturesOfRegion } from '../pictures/picturesOfRegion';
import { PageTitle } from './PageTitle';

export const PhotosPage = () => (
  <View style={[atoms.flx_i, atoms.jcsb]}>
    <PageTitle>{t('launch.taglines.2')}</PageTitle>
    <View style={[atoms.flx_row, atoms.flx_wrap, { gap: 8 }]}>
      {picturesOfRegion[settings.defaultRegion].photos.map(([photo, merchant]) => (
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
    <View />
  </View>
);

const tile = [
  atoms.bg_white,
  atoms.of_hidden,
  rounded(8),
  { width: (device.width - 40) / 2, height: isLargePhone ? 144 : 126 },
];
const logoTile = [
  atoms.absolute,
  atoms.aic,
  atoms.jcc,
  atoms.bg_white,
  rounded(8),
  { right: 2, bottom: 2, width: 48, height: 48 },
];
