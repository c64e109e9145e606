/*
 * Lists the goods of an order in white on black. Where the price was adjusted, a line and the
 * breakdown of the price follow; otherwise the goods stand alone.
 */
import { View } from 'react-native';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { atoms, palette } from '../../ui/theme/theme';
import { ItemLines } from '../ItemLines';
import { PriceLines } from '../PriceLines';
import type { OrderRecord } from '../store/records';
import { isPriceAdjusted } from './isPriceAdjusted';

/** What was bought and, where something changed the price, how it is made up. */
export const OrderedItems = ({ order }: { order: OrderRecord }) => (
  <View style={[atoms.bg_black, atoms.ph3, atoms.pt2, atoms.pb4]}>
    <ItemLines order={order} style={atoms.white} titleStyle={bold} />
    {isPriceAdjusted(order) && (
      <>
        <TLSeparator color={palette.white} style={atoms.mt3} />
        <PriceLines order={order} style={atoms.white} totalStyle={bold} />
      </>
    )}
  </View>
);

/**
 * Shared by the items' titles and the total; it repeats the white because it replaces the total's
 * default style.
 */
const bold = [atoms.white, atoms.b];
