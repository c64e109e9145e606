/*
 * Shows a picture, a heading, at most one line of reason and a footer, with all texts taken from
 * one group of translation keys. The reason comes from a selector, so it follows the device state
 * in the store.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { isIOS, isIpad } from '../../base/platformHelpers';
import {
  getIsAndroidDeviceContactlessEnabled,
  getIsDeviceContactlessCompatible,
} from '../../services/device/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { CardErrorPicture } from '../pictures/setupPictures';
import { useCardEvents } from '../useCardEvents';

/**
 * On an iPad the header's key is POS.card.tolvenarCard.inCompatible.tablet.header; elsewhere the
 * '.tablet' part is absent.
 */
const texts = `POS.card.tolvenarCard.inCompatible${isIpad ? '.tablet' : ''}`;

/**
 * The order decides the text. iOS gets its own whatever the store holds; then a device that isn't
 * compatible comes before one whose contactless setting is off. Null means neither applies, and
 * the reason line is left out.
 */
function getReason(state: StoreState) {
  if (isIOS) return 'iosInfo';
  if (!getIsDeviceContactlessCompatible(state)) return 'androidInfo1';
  return getIsAndroidDeviceContactlessEnabled(state) ? null : 'androidInfo2';
}

/** Why this device can't pay with the card. */
export function TolvenarCardIncompatible() {
  const reason = useSelector(getReason);
  useCardEvents('Viewed Provisioning Incompatible');
  return (
    <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pa4, atoms.bg_white]}>
      <View style={{ width: 240, height: 200, flexShrink: 1 }}>
        <CardErrorPicture />
      </View>
      <TLText
        accessibilityRole="header"
        I18nId={`${texts}.header`}
        style={[line, atoms.f3, atoms.b]}
      />
      {reason && <TLText testID="deviceInfoText" I18nId={`${texts}.${reason}`} style={line} />}
      <TLText I18nId={`${texts}.footer`} style={[line, atoms.f6, atoms.gray40]} />
    </View>
  );
}

const line = [atoms.f5, atoms.tc, atoms.mt3];
