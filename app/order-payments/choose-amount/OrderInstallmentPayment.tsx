import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { navigateToOrderPaymentV1 } from '../../orders/store/actions';
import { orderUtils } from '../../orders/store/orderUtils';
import type { OrderRecord } from '../../orders/store/records';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { formatMoney } from '../../ui/format/money';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { clearOfBar } from '../../ui/theme/clearOfBar';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { CustomPaymentRow } from './CustomPaymentRow';
import { InstallmentChooserNew } from './InstallmentChooserNew';
import { NothingOwed } from './NothingOwed';
import {
  flipped,
  getDefaultInstallmentSelection,
  getSelectedInstallmentsTotal,
  type Instalments,
  isValidInstallmentSelectionNew,
  keyOf,
  ticked,
} from './ticks';
import { useNewReading } from './useNewReading';

declare global {
  interface RouteParameters {
    orderInstallmentPayment: { title: string; order: OrderRecord; paymentSchedule: Instalments };
  }
}

type Props = ScreenProps<'orderInstallmentPayment'>;

/** Chooses which instalments are paid now, in the redesign. */
export function OrderInstallmentPayment(props: Props) {
  const { order, paymentSchedule, navigation } = props;
  useNewReading(order.id, (order, paymentSchedule) =>
    navigation.setParams({ order, paymentSchedule }),
  );
  if (!paymentSchedule.length) return <NothingOwed />;
  return <Choice key={keyOf(paymentSchedule)} {...props} />;
}

function Choice({ order, paymentSchedule: instalments, navigation }: Props) {
  const countryCode = useSelector(getCountryCode);
  const [ownTicks, setOwnTicks] = useState(() => getDefaultInstallmentSelection(instalments));
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  useEffect(() => navigation.onFocus(() => setIsSheetOpen(false)), [navigation]);

  const ticks = isSheetOpen ? [] : ownTicks;
  const isValid = isValidInstallmentSelectionNew(instalments, ticks);
  const total = getSelectedInstallmentsTotal(instalments, ticks);
  const currency = order.orderAmount?.currency;

  function openSheet() {
    setIsSheetOpen(true);
    const params = { order, unpaidPaymentSchedules: instalments, countryCode };
    navigation.navigate('customPaymentBottomSheet', params);
    ProductAnalytics.logEvent('Custom Payment - custom amount entered');
  }

  function confirm() {
    const chosen = ticked(instalments, ticks).map(({ id, summary, installmentOrder }) => ({
      id,
      amount: summary.owed.amount,
      installmentOrder,
    }));
    navigation.dispatch(
      navigateToOrderPaymentV1({
        title: orderUtils.title(order),
        order,
        currency,
        paymentType: 'INSTALLMENT',
        paymentSchedule: chosen,
      }),
    );
    ProductAnalytics.logEventWithProps('Custom payment made', {
      numberOfInstalments: chosen.length,
    });
  }

  return (
    <TLLoadingContainer scroll style={[atoms.pa3, atoms.bg_white, aboveBar]}>
      <InstallmentChooserNew
        title={t('orders.selectPaymentAmount')}
        order={order}
        unpaidPaymentSchedules={instalments}
        countryCode={countryCode}
        ticks={ticks}
        showsError={!isValid && !isSheetOpen}
        onFlip={(place) => setOwnTicks(flipped(ownTicks, place))}
      />
      <CustomPaymentRow
        label={t('orders.installmentPayment.orMakeACustomPayment')}
        onPress={openSheet}
      />
      <TLButton buttonV2 semiRounded style={atoms.mtauto} disabled={!isValid} onPress={confirm}>
        {isValid && total !== 0
          ? t('orders.confirmAmountMoney', { amount: formatMoney({ amount: total, currency }) })
          : t('orders.orderContainer.makeAPayment')}
      </TLButton>
    </TLLoadingContainer>
  );
}

const aboveBar = clearOfBar(atomSizes.pb4);
