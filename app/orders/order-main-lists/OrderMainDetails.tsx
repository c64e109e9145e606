/*
 * Draws one bordered card with up to three sections: the items with their totals, the delivery
 * address, and the ways to reach the store. The first two depend on the order carrying their data.
 * The last one is always drawn, and `StoreContact` decides what goes into it.
 */
import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import type { OrderRecord } from '../store/records';
import { ItemsAndTotals } from './ItemsAndTotals';
import { StoreContact } from './StoreContact';

export function OrderMainDetails({ order }: { order: OrderRecord }) {
  // An empty list is truthy, so only a missing `orderItems` hides its section. Missing parts of
  // the address leave no gap: "Carlton", no state and "3053" give "Carlton 3053".
  const { orderItems, shippingAddress } = order;
  return (
    <View style={card}>
      {orderItems && (
        <View style={section}>
          <ItemsAndTotals order={order} />
        </View>
      )}
      {shippingAddress && (
        <View style={section}>
          <TLText style={[atoms.f6, atoms.b]} I18nId="orders.orderDetails.deliveryAddress" />
          <TLText style={addressLine}>{shippingAddress.line1}</TLText>
          <TLText style={addressLine}>
            {[shippingAddress.suburb, shippingAddress.state, shippingAddress.postcode]
              .filter(Boolean)
              .join(' ')}
          </TLText>
        </View>
      )}
      <View style={atoms.pa3}>
        <StoreContact order={order} />
      </View>
    </View>
  );
}

const card = [atoms.ba, atoms.b__gray80, rounded(12), { marginBottom: 24 }];
/**
 * The border below parts a section from the next one; the store's section comes last and goes
 * without.
 */
const section = [atoms.pa3, atoms.bb, atoms.b__gray80];
const addressLine = [atoms.f6, atoms.gray40, atoms.mt1];
