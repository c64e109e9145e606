/*
 * Fills the place of a list with nothing to show: a picture, the caller's header, a link to the
 * shops and, if the store allows it, a button about the amount available to spend. The header and
 * picture come from the caller, so the same layout serves unpaid orders, paid orders and
 * instalments.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { TLGradientSeparator } from '../../../ui/layout/TLGradientSeparator';
import { TLBlueLink } from '../../../ui/text/TLBlueLink';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getDisplayAmountToSpend } from '../../store/selectors';
import { OrdersEmptyIllustration } from '../shared/OrdersEmptyIllustration';
import { AvailableToSpendButton } from './AvailableToSpendButton';

interface Props {
  /**
   * Shown as it stands, so the caller passes text that is already translated.
   */
  header: string;
  /** In place of the shopping bag. */
  picture?: ReactNode;
}

/** In place of a list without orders: why it is empty, and the way to the shops. */
export function OrdersEmptyList({ header, picture = <OrdersEmptyIllustration /> }: Props) {
  const navigation = useNavigation();
  // Decides on the separator and the button together, so that no line is left hanging under the
  // link.
  const canCheckLimit = useSelector(getDisplayAmountToSpend);

  // The event's context is fixed, so presses from all the lists that use this component are
  // counted alike.
  function openShops() {
    ProductAnalytics.logEventWithProps('Clicked Shop Now Empty State', { context: 'Orders' });
    navigation.navigate('stores');
  }

  return (
    <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph3]}>
      {picture}
      <TLText
        accessibilityRole="header"
        style={[atoms.f3, atoms.b, atoms.tc, atoms.mt3, atoms.mb2]}
      >
        {header}
      </TLText>
      <TLText I18nId="orders.emptyList.findOut" style={[atoms.f5, atoms.tc]}>
        {' '}
        <TLBlueLink nested I18nId="emptyList.shopWith" style={atoms.f5} onPress={openShops} />
      </TLText>
      {canCheckLimit && (
        <>
          <TLGradientSeparator style={[atoms.ass, atoms.mv4]} />
          <AvailableToSpendButton />
        </>
      )}
    </View>
  );
}
