import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CalendarIcon } from '../../icons/free/CalendarIcon';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { laterFirstPayment } from '../laterFirstPayment';
import { createPreApproval } from '../store/actions';
import { getPreApprovalRepaymentContract } from '../store/selectors';

export function ApplePayConfirmation() {
  const dispatch = useDispatch();
  const contract = useSelector(getPreApprovalRepaymentContract);
  const date = laterFirstPayment(contract);
  return (
    <View style={[atoms.mh3, atoms.mt3]}>
      {contract && (
        <View style={[atoms.flx_row, atoms.aic, atoms.jcc, atoms.mb3]}>
          <CalendarIcon size={18} />
          <TLText
            style={[atoms.f6, atoms.ml2]}
            I18nId={`preApprovals.container.${date ? 'firstPaymentOn' : 'firstPaymentToday'}`}
            interpolationValues={{ date }}
          />
        </View>
      )}
      <TLButton
        I18nId="preApprovals.container.confirmWith"
        onPress={() => dispatch(createPreApproval('APPLE_PAY', 'BARCODE'))}
      />
    </View>
  );
}
