import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { TLStatusBar } from '../../ui/layout/TLStatusBar';
import { atoms, palette } from '../../ui/theme/theme';
import { ShopHeader } from './ShopHeader';

/** The shop's header floats over the directory and the search, which leave room for it. */
export function StoresNavigator({ navigation, children }: ScreenProps) {
  const { routes, index = 0 } = navigation.state;
  return (
    <View style={atoms.flx_i}>
      <TLStatusBar customColor={palette.transparent} />
      <ShopHeader navigation={navigation} currentRouteName={routes?.[index]?.routeName ?? ''} />
      {children}
    </View>
  );
}
