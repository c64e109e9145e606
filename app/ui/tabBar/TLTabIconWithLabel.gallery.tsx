import { View } from 'react-native';
import { show } from '../gallery/exhibit';
import { oneOf } from '../gallery/fields';
import { tabNames } from '../gallery/tabNames';
import { atoms } from '../theme/theme';
import { TLTabIconWithLabel } from './TLTabIconWithLabel';

const labels = ['Shop', 'Orders', 'In-Store', 'Card', 'Profile', 'Rewards'];

const Row = ({ focused }: { focused: string }) => (
  <View style={[atoms.flx_row, { height: 60 }]}>
    {tabNames.map((name, place) => (
      <TLTabIconWithLabel
        key={name}
        name={name}
        label={labels[place] ?? ''}
        focused={name === focused}
        displayNotificationBadge
      />
    ))}
  </View>
);

export const exhibit = show(Row, { focused: oneOf(tabNames) });
