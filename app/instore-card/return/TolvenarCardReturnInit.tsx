import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { TLButton } from '../../ui/buttons/TLButton';
import { useTextScale } from '../../ui/inputs/useTextScale';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { screenSizeClasses } from '../../ui/theme/screenSize';
import { atoms } from '../../ui/theme/theme';
import { RefundPicture } from '../pictures/setupPictures';
import { showWalletToPayInStore } from '../store/actions';

interface Props {
  /** Called before the wallet opens. */
  onPress?: () => void;
  testID?: string;
  disabled?: boolean;
}

const texts = 'POS.card.tolvenarCard.returnInit';
const spaced = screenSizeClasses.isLargePhone ? atoms.mv4 : atoms.mv3;

export function TolvenarCardReturnInit({ onPress, ...button }: Props) {
  const dispatch = useDispatch();
  const header = t(`${texts}.header`);
  // Words that stay together may be too long for a line of larger letters.
  const heading = useTextScale() > 1 ? header.replaceAll('\u00a0', ' ') : header;

  function openWallet() {
    onPress?.();
    dispatch(showWalletToPayInStore());
  }

  return (
    <>
      <TLHeader style={atoms.tl}>{heading}</TLHeader>
      <TLText I18nId={`${texts}.${device.platform}`} style={[atoms.f5, spaced]} />
      <View style={atoms.flx_i}>
        <RefundPicture />
      </View>
      <TLButton
        semiRounded
        I18nId={`${texts}.button`}
        style={spaced}
        onPress={openWallet}
        {...button}
      />
      <TLText I18nId={`${texts}.footer`} style={[atoms.f7, atoms.gray40, atoms.tc]} />
    </>
  );
}
