/*
 * Takes a typed amount for an order in the redesigned layout, with the currency symbol beside a
 * borderless field. The hook turns the input into money, which both enables the button and
 * supplies the amount in its label. There is no link back to a list of instalments.
 */
import { View } from 'react-native';
import { CURRENCY_SYMBOL_BY_CURRENCY_CODE } from '../../base/constants/regions';
import { t } from '../../i18n/translator';
import { navigateToOrderPaymentV1 } from '../../orders/store/actions';
import type { OrderRecord } from '../../orders/store/records';
import { TLButton } from '../../ui/buttons/TLButton';
import { formatMoney } from '../../ui/format/money';
import { TLInput } from '../../ui/inputs/TLInput';
import { AlertText } from '../../ui/text/AlertText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { useCustomAmount } from './useCustomAmount';

/**
 * The wider type lets a plain string be used as the key. A code the table lacks gives undefined at
 * run time, which is why the lookup below falls back to '$'.
 */
const symbols: Readonly<Record<string, string>> = CURRENCY_SYMBOL_BY_CURRENCY_CODE;

/** The redesigned sheet's amount field. */
export function CustomAmountEntryNew({ order }: { order: OrderRecord }) {
  const { field, error, money, currency, confirm } = useCustomAmount(
    order,
    navigateToOrderPaymentV1,
  );
  // While this is empty the button keeps its plain label, so no blank amount is put into the
  // translated text.
  const amount = formatMoney(money);
  return (
    <>
      <TLText I18nId="orders.partialPayment.customPayment" style={atoms.f5} />
      <View style={[atoms.flx_row, atoms.aic, atoms.mt3]}>
        <TLText style={[atoms.f3, atoms.b, atoms.mr1]}>{symbols[currency] ?? '$'}</TLText>
        <TLInput
          {...field}
          borderless
          standardPlaceholder
          placeholder={t('orders.installmentPayment.enterAmount')}
          containerStyle={atoms.flx_i}
        />
      </View>
      {error && <AlertText style={[atoms.f6, atoms.accessory5]}>{error}</AlertText>}
      <TLButton buttonV2 semiRounded style={atoms.mv3} disabled={!money} onPress={confirm}>
        {amount ? t('orders.confirmAmountMoney', { amount }) : t('orders.confirmAmount')}
      </TLButton>
    </>
  );
}
