/*
 * Looks up a tab's classic icon by name and colours it when the tab is active. A name without an
 * icon still gives an empty, labelled box.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getBottomTabRoute } from '../../base/navigation/navigationActions';
import { atoms, palette } from '../theme/theme';
import { classicIcons } from './tabIcons';

interface Props {
  /** The tab's name, such as "ordersTab". */
  name: string;
  focused?: boolean;
  activeRoute?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tab's icon in the classic bar. */
export function TLTabIcon({ name, focused = false, activeRoute, style }: Props) {
  const icon = classicIcons[name];
  // Without `focused`, a tab is active when the bottom tab of `activeRoute` is this one. The
  // colour is spread after the icon's own props, so it wins.
  const isActive = focused || getBottomTabRoute(activeRoute) === name;
  return (
    <View aria-label={name} style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ass, style]}>
      {icon && (
        <icon.Icon
          {...icon.props}
          {...(isActive && { color: palette.secondary })}
          testID={`${name}${isActive ? 'Active' : 'Inactive'}`}
        />
      )}
    </View>
  );
}
