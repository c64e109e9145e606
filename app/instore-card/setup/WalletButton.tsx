/*
 * Draws the black badge with a small picture of stacked cards and two lines of text, and leaves
 * the press to its caller. The screen reader gets both lines as one label.
 */
import { TouchableOpacity, View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { Canvas } from '../pictures/parts';

export const walletName = isIOS ? 'Apple Wallet' : 'Google Pay';

/**
 * The first three are painted in this order at y 1, 6 and 11. Each rect is 16 high, so a later one
 * covers all but the top 5 units of the one before.
 */
const { secondary, accessory2, primaryDark, white } = palette;

/** The badge that adds a card to this phone's wallet. */
export function WalletButton({ onPress }: { onPress: () => void }) {
  const addTo = t('POS.card.addToWallet.addTo');
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${addTo} ${walletName}`}
      testID="requestBtn"
      style={[badge, isIOS ? atoms.br3 : atoms.br5]}
      onPress={onPress}
    >
      <View style={{ width: 34, height: 28 }}>
        <Canvas width={34} height={28}>
          {[secondary, accessory2, primaryDark].map((fill, place) => (
            <Rect key={fill} x={1} y={1 + 5 * place} width={32} height={16} rx={4} fill={fill} />
          ))}
          <Path d="M1 16h9c3 6 11 6 14 0h9v7a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4z" fill={white} />
        </Canvas>
      </View>
      <View style={atoms.ml2}>
        <TLText allowFontScaling={false} style={[atoms.f7, atoms.white, { lineHeight: 15 }]}>
          {addTo}
        </TLText>
        <TLText
          semibold
          allowFontScaling={false}
          style={[atoms.f5, atoms.white, { lineHeight: 20 }]}
        >
          {walletName}
        </TLText>
      </View>
    </TouchableOpacity>
  );
}

/**
 * Read only when the component renders, after the module has run to its end, so it may stand
 * below. The width is half the device's as it was at load.
 */
const badge = [
  atoms.asc,
  atoms.flx_row,
  atoms.aic,
  atoms.jcc,
  atoms.bg_black,
  { width: device.width / 2, height: 56 },
];
