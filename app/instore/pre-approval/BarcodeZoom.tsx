import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { copy } from '../../platform/clipboard';
import { device } from '../../platform/device';
import { useMagicTap } from '../../platform/useMagicTap';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { BarcodeItem } from '../BarcodeItem';
import type { BarCode } from '../store/records';

declare global {
  interface RouteParameters {
    barcodeZoom: { barcode?: BarCode };
  }
}

const length = device.height - 150;

/** Large and on its side, for a till's scanner. */
export function BarcodeZoom({ barcode, navigation }: ScreenProps<'barcodeZoom'>) {
  const code = barcode?.code ?? '';
  const magicTap = useMagicTap(() => copy(code));
  return (
    <View style={[atoms.flx_i, atoms.bg_white, atoms.aic, atoms.jcc, atoms.of_hidden]}>
      <SpokenTitle I18nId="POS.card.tolvenarCard.bottomSheet.title" />
      <View accessible {...magicTap} style={{ width: length, transform: [{ rotate: '90deg' }] }}>
        <BarcodeItem
          code={code}
          barWidth={(length * 16) / (211 * (code.length || 16))}
          height={0.4 * device.width}
        />
        <TLText letterSpaced style={[atoms.f3, atoms.b, atoms.tc, atoms.mt2]}>
          {code}
        </TLText>
      </View>
      <TLCloseButton
        color={palette.black}
        style={{ top: device.insets.top + 8 }}
        onPress={navigation.goBack}
      />
    </View>
  );
}
