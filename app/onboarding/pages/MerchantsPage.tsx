/*
 * Shows the logos of the region's shops as rows of four white tiles under a title. Two rows are
 * drawn, or three on a large phone, so the order of `merchants` decides who is left out: of
 * twelve, the last four.
 */
import { View } from 'react-native';
import { isLargePhone } from '../../base/platformHelpers';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { MerchantLogo } from '../pictures/MerchantLogo';
import { picturesOfRegion } from '../pictures/picturesOfRegion';
import { PageTitle } from './PageTitle';

export function MerchantsPage() {
  // Looked up at each render, so a region set after this module was loaded still counts.
  const { merchants } = picturesOfRegion[settings.defaultRegion];
  return (
    <View style={[atoms.flx_i, atoms.jcsb]}>
      <PageTitle>{t('launch.taglines.1.0') + t('launch.taglines.1.1')}</PageTitle>
      <View style={grid}>
        {(isLargePhone ? [0, 4, 8] : [0, 4]).map((first) => (
          <View key={first} style={row}>
            {merchants.slice(first, first + 4).map((merchant) => (
              <View key={merchant} style={tile}>
                <MerchantLogo merchant={merchant} size={64} />
              </View>
            ))}
          </View>
        ))}
      </View>
      <View />
    </View>
  );
}

// Square tiles, which get lower where a long title leaves less room.
const grid = [atoms.mt3, { flexShrink: 1, gap: 8 }];
/**
 * On a phone 376 wide this gives (376 - 56) / 4 = 80.
 */
const row = [atoms.flx_row, { flexShrink: 1, gap: 8, height: (device.width - 56) / 4 }];
const tile = [atoms.flx_i, atoms.aic, atoms.jcc, atoms.bg_white, rounded(8)];
