import { type StyleProp, View, type ViewStyle } from 'react-native';
import { atoms } from '../theme/theme';
import { redesignedIcons } from './tabIcons';

/** A tab's icon in the redesigned bar, black whether the tab is in front or not. */
export function RedesignTabIcon({ name, style }: { name: string; style?: StyleProp<ViewStyle> }) {
  const icon = redesignedIcons[name];
  return (
    <View aria-label={name} style={[atoms.flx_i, atoms.aic, atoms.jcfe, style]}>
      {icon && (
        <icon.Icon
          {...icon.props}
          testID={name === 'loyaltyTab' ? 'loyaltyTabActive' : `${name}Inactive`}
        />
      )}
    </View>
  );
}
