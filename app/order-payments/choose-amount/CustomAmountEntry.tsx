/*
 * Takes a typed amount towards an order and offers a way back to the list of instalments. The hook
 * owns the field's props, the error and the resulting money; this component lays them out and
 * keeps the button disabled until there is money to confirm.
 */
import { t } from '../../i18n/translator';
import { navigateToOrderPayment } from '../../orders/store/actions';
import type { OrderRecord } from '../../orders/store/records';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { SheetLink } from './SheetLink';
import { useCustomAmount } from './useCustomAmount';

interface Props {
  title: string;
  order: OrderRecord;
  /**
   * The sheet answers this by swapping the entry for the list, which unmounts it along with any
   * state held here.
   */
  onPressChoosePayment: () => void;
}

/** The older sheet's amount field. */
export function CustomAmountEntry({ title, order, onPressChoosePayment }: Props) {
  // The redesigned entry uses the same hook with a different action creator.
  const { field, error, money, confirm } = useCustomAmount(order, navigateToOrderPayment);
  return (
    <>
      <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.mb2]}>
        {title}
      </TLText>
      <TLText I18nId="orders.partialPayment.makePartialPayment" style={atoms.f6} />
      <TLValidatedInput
        {...field}
        wrapperStyle={atoms.mt2}
        placeholder={t('orders.partialPayment.input.placeholder')}
        error={error}
      />
      <TLButton
        I18nId="orders.confirmAmount"
        style={atoms.mt3}
        disabled={!money}
        onPress={confirm}
      />
      <SheetLink I18nId="orders.backToChoosePayments" onPress={onPressChoosePayment} />
    </>
  );
}
