import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { isLargePhone } from '../../shell/platformHelpers';
import { settings } from '../../shell/settings';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { MerchantLogo } from '../pictures/MerchantLogo';
import { picturesOfRegion } from '../pictures/picturesOfRegion';
import { PageTitle } from './PageTitle';

export function MerchantsPage() {
  const { merchants } = picturesOfRegion[settings.defaultRegion];
  return (
    <View style={[atoms.flx_i, atoms.jcsb]}>
      <PageTitle>{t('launch.taglines.1.0') + t('launch.taglines.1.1')}</PageTitle>
      <View style={[atoms.flx_row, atoms.flx_wrap, atoms.mt3, { gap: 8 }]}>
        {merchants.slice(0, isLargePhone ? 12 : 8).map((merchant) => (
          <View key={merchant} style={tile}>
            <MerchantLogo merchant={merchant} size={64} />
          </View>
        ))}
      </View>
      <View />
    </View>
  );
}

const side = (device.width - 56) / 4;
const tile = [atoms.aic, atoms.jcc, atoms.bg_white, rounded(8), { width: side, height: side }];
