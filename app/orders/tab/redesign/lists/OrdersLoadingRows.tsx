import { View } from 'react-native';
import { TLHorizontalLoader } from '../../../../ui/loading/TLHorizontalLoader';
import { atoms } from '../../../../ui/theme/theme';
import { FramedRows } from './FramedRows';

interface Props {
  list: 'paymentsDue' | 'orderHistory' | 'completedOrders';
}

/** Stands in for a list whose orders are on their way. */
export const OrdersLoadingRows = ({ list }: Props) => (
  <FramedRows testID={`${list}Loading`}>
    {[1, 2, 3, 4, 5].map((place) => (
      <View key={place} style={row}>
        <TLHorizontalLoader width={38} height={48} />
        <TLHorizontalLoader width={92} height={48} style={atoms.ml2} />
        <TLHorizontalLoader width={54} height={48} style={atoms.mlauto} />
      </View>
    ))}
  </FramedRows>
);

const row = [atoms.flx_row, atoms.aic, atoms.ph2, { height: 72 }];
