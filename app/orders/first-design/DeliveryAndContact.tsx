/*
 * Places the delivery address and the store's contact links side by side. Either half is left out
 * when the order lacks its data, and the remaining one then takes the full width, as both are
 * flexible.
 */
import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { OrderRecord } from '../store/records';
import { StoreLinks } from './StoreLinks';

/** Where the goods go, beside ways to reach the store. */
export const DeliveryAndContact = ({
  order: { shippingAddress, merchantInfo },
}: {
  order: OrderRecord;
}) => (
  <View style={[atoms.flx_row, atoms.bg_white, atoms.bt, atoms.b__strokeGray, atoms.pa3]}>
    {shippingAddress && (
      <View style={[atoms.flx_i, atoms.pr3]}>
        <TLText style={title} I18nId="orders.orderDetails.deliveryAddress" />
        <TLText style={atoms.f6}>{linesOf(shippingAddress)}</TLText>
      </View>
    )}
    {merchantInfo && (
      <View style={atoms.flx_i}>
        <TLText style={title} I18nId="orders.orderDetails.storeContactDetails" />
        <StoreLinks merchantInfo={merchantInfo} />
      </View>
    )}
  </View>
);

/**
 * Joins the parts of the address with line breaks, dropping those that are undefined. An address
 * without line2 thus takes four lines, with no gap between line1 and the suburb.
 */
const linesOf = ({
  line1,
  line2,
  suburb,
  state,
  postcode,
}: NonNullable<OrderRecord['shippingAddress']>) =>
  [line1, line2, suburb, state, postcode].filter((line) => line !== undefined).join('\n');

const title = [atoms.f6, atoms.b, atoms.mb1];
