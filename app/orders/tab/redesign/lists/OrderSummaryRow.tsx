import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { settings } from '../../../../base/settings';
import { t } from '../../../../i18n/translator';
import { getCountryCode } from '../../../../profile/store/consumerSelectors';
import { dateUtils } from '../../../../ui/format/dateUtils';
import { TLPaymentProgress } from '../../../../ui/payments/TLPaymentProgress';
import { TLText } from '../../../../ui/text/TLText';
import { useLineLimit } from '../../../../ui/text/useLineLimit';
import { atoms } from '../../../../ui/theme/theme';
import type { OrderRecord, PaymentScheduleRecord } from '../../../store/records';

/** "FULL" is the day on which the instalment is due, "SHORT" the day of the order. */
export type DateType = 'FULL' | 'SHORT';

interface Props {
  order?: OrderRecord;
  /** Without it the order counts as paid off. */
  activePaymentSchedule?: PaymentScheduleRecord;
  dateType?: DateType;
  style?: StyleProp<ViewStyle>;
  /** At the right end. */
  children?: ReactNode;
}

/** Where something was bought and when, or when an instalment of it is due. */
export function OrderSummaryRow({
  order,
  activePaymentSchedule: instalment,
  dateType = 'SHORT',
  style,
  children,
}: Props) {
  const country = useSelector(getCountryCode);
  const lines = useLineLimit(1);
  if (!order) return <View />;

  const { merchantInfo, orderDate } = order;
  return (
    <View style={[row, style]}>
      <TLPaymentProgress
        index={instalment?.installmentOrder ?? 4}
        size={instalment ? 'sm' : 'sm-checked'}
      />
      <View style={[atoms.flx_i, atoms.ph2]}>
        <TLText numberOfLines={lines} style={[atoms.f6, atoms.b]}>
          {merchantInfo
            ? merchantInfo.name
            : `${settings.appName} ${t('orders.ordersManagement.retailer')}`}
        </TLText>
        <TLText numberOfLines={lines} style={[atoms.f7, atoms.gray40]}>
          {dateType === 'FULL'
            ? dateUtils.formatAsOrderDateFull(instalment?.dueDate, country)
            : dateUtils.formatAsOrderDate(orderDate)}
        </TLText>
      </View>
      {children}
    </View>
  );
}

const row = [atoms.flx_row, atoms.aic, atoms.ph2, { minHeight: 72 }];
