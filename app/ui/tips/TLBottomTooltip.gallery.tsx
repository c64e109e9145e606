import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, mayCall, oneOf, text, yesNo } from '../gallery/fields';
import { TabBar } from '../gallery/TabBar';
import { atoms } from '../theme/theme';
import { TLBottomTooltip } from './TLBottomTooltip';

const AboveTabs = (tip: ComponentProps<typeof TLBottomTooltip>) => (
  <View style={[atoms.absolute, atoms.bottom_0, atoms.left_0, atoms.right_0]}>
    <View>
      <TLBottomTooltip {...tip} />
    </View>
    <TabBar />
  </View>
);

export const exhibit = show(
  AboveTabs,
  {
    title: text('New: pay in shops'),
    text: text('Get your barcode and show it at the till.'),
    routeToHover: oneOf(['stores', 'orders', 'preApprovals', 'walletTab', 'profileTab', 'loyalty']),
    color: colour(),
    showIcon: yesNo(true),
    showButton: yesNo(true),
    buttonText: text('Get it now'),
    showCloseButton: yesNo(true),
    btnStyle: atomNames(),
    closeBtnStyle: atomNames(),
    onPress: mayCall(),
    onButtonPress: calls(),
    onClosePress: calls(),
  },
  { place: 'page' },
);
