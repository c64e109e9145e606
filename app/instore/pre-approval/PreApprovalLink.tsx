import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { showQrCodeHelp } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';
import { TLHelpButton } from '../../ui/iconButtons/TLHelpButton';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { createPreApproval, setChannelType } from '../store/actions';
import { scanQrCodeFlow } from '../store/qrCodeActions';

/** One pre-approval serves barcode and QR code. That of the in-store card has no barcode, and is replaced. */
export function PreApprovalLink({
  isShowingBarCode,
  hasBarCode,
}: {
  isShowingBarCode: boolean;
  hasBarCode: boolean;
}) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const method = useSelector(getPreferredPaymentMethod);

  function scan() {
    dispatch(setChannelType('QRCODE'));
    dispatch(scanQrCodeFlow());
  }
  const showBarCode = () =>
    dispatch(hasBarCode ? setChannelType('BARCODE') : createPreApproval(method, 'BARCODE'));

  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.jcc, atoms.mt3]}>
      {isShowingBarCode ? (
        <>
          <TLBlueLink I18nId="preApprovals.link.scan" onPress={scan} />
          <TLHelpButton
            type="outline"
            style={atoms.ml3}
            onPress={() => navigation.dispatch(showQrCodeHelp())}
          />
        </>
      ) : (
        <TLBlueLink I18nId="preApprovals.link.create" onPress={showBarCode} />
      )}
    </View>
  );
}
