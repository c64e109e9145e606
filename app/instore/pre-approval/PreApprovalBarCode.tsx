import dayjs from 'dayjs';
import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isThickPhone } from '../../base/platformHelpers';
import { ExpandIcon } from '../../icons/free/ExpandIcon';
import { device } from '../../platform/device';
import { TLGradientSeparator } from '../../ui/layout/TLGradientSeparator';
import { TLCountdownTimer } from '../../ui/progress/TLCountdownTimer';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { BarcodeItem } from '../BarcodeItem';
import { laterFirstPayment } from '../laterFirstPayment';
import type { BarCode, RepaymentContract } from '../store/records';
import { barWidthOf } from './barWidthOf';

const room = device.width - 2 * atomSizes.ma4;
const height = atomSizes.h4 * (isThickPhone ? 0.5 : 0.8);

export function PreApprovalBarCode({
  barcode,
  contract,
}: {
  barcode: BarCode;
  contract?: RepaymentContract;
}) {
  const navigation = useNavigation();
  const date = laterFirstPayment(contract);
  return (
    <View style={atoms.mt1}>
      <TLText
        style={[atoms.f6, atoms.tc]}
        I18nId={`preApprovals.barCode.${date ? 'dueOn' : 'dueToday'}`}
        interpolationValues={{ date }}
      />
      <TLGradientSeparator />
      <TouchableOpacity
        accessibilityRole="button"
        style={atoms.ph3}
        onPress={() => navigation.navigate('barcodeZoom', { barcode })}
      >
        <TLText
          style={[atoms.f6, atoms.tc, atoms.gray40, atoms.mb2]}
          I18nId="preApprovals.barCode.expiresIn"
        >
          <TLCountdownTimer endTime={dayjs(barcode.expiresAt)} />
        </TLText>
        <BarcodeItem
          code={barcode.code}
          barWidth={barWidthOf(barcode.code, room)}
          height={height}
        />
        <View style={[atoms.flx_row, atoms.aic, atoms.jcc, atoms.mt2]}>
          <TLText semibold letterSpaced style={atoms.f4}>{`${barcode.code} `}</TLText>
          <ExpandIcon size={16} />
        </View>
      </TouchableOpacity>
    </View>
  );
}
