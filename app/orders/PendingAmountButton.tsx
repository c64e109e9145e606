import type { StyleProp, ViewStyle } from 'react-native';
import { useNavigation } from '../base/navigation/useNavigation';
import { TLInfoButton } from '../ui/iconButtons/TLInfoButton';
import { atoms } from '../ui/theme/theme';
import type { OrderRecord } from './store/records';

interface Props {
  order: OrderRecord;
  /** Says how large the area is that can be pressed. */
  style: StyleProp<ViewStyle>;
}

/** Beside an amount that may still change: opens why. */
export function PendingAmountButton({ order, style }: Props) {
  const navigation = useNavigation();
  const storeName = order.merchantInfo?.name;
  return (
    <TLInfoButton
      size={16}
      style={[atoms.aic, atoms.jcc, style]}
      onPress={() => navigation.navigate('orderAmountPendingBottomSheet', { storeName })}
    />
  );
}
