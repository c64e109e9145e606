/*
 * Covers the screen with a dark layer, centres the children in it and puts a cross at the top
 * right. Unlike `TLModalWrapper` it does not scroll, so the content has to fit. The cross comes
 * before the content and needs its `zIndex` to stay on top. It keeps at least 40 from the top
 * edge: an inset of 20 gives 40, one of 59 gives 59.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { CloseIcon } from '../../icons/IconIndex';
import { device } from '../../platform/device';
import { TLStatusBar } from '../layout/TLStatusBar';
import { TouchArea } from '../theme/TouchArea';
import { atoms, palette } from '../theme/theme';

/** A nearly black page with a cross that goes back. */
export function TLStaticModalWrapper({ children }: { children?: ReactNode }) {
  const navigation = useNavigation();
  return (
    <View style={[atoms.absolute_fill, atoms.bg_blackTransparent90]}>
      <TLStatusBar barStyle="light-content" />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('sharedComponents.spoken.close')}
        style={[atoms.absolute, { top: Math.max(40, device.insets.top), right: 25, zIndex: 9999 }]}
        onPress={navigation.goBack}
      >
        <TouchArea hitSlop={20} />
        <CloseIcon color={palette.white} />
      </TouchableOpacity>
      <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pb4]}>{children}</View>
    </View>
  );
}
