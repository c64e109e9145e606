import { View } from 'react-native';
import { LineSeparator } from '../../ui/layout/LineSeparator';
import { atoms } from '../../ui/theme/theme';
import { ItemLines } from '../ItemLines';
import { PriceLines } from '../PriceLines';
import type { OrderRecord } from '../store/records';

/** What was bought, and how its price is made up. */
export const ItemsAndTotals = ({ order }: { order: OrderRecord }) => (
  <>
    <ItemLines order={order} />
    <View style={atoms.mt3}>
      <LineSeparator />
    </View>
    <PriceLines order={order} />
  </>
);
