import { isTabBarVisible } from '../../../base/navigation/activeRoute';
import type { NavigationRoute } from '../../../base/navigation/records';
import type { TabTable } from '../../../base/navigation/table';
import { t } from '../../../i18n/translator';
import { BottomTabBar } from '../../tabBar/BottomTabBar';
import { pressCardTab } from '../../tabBar/pressCardTab';
import { tabBarOnPress } from '../../tabBar/tabBarOnPress';
import { inStoreStack } from './inStoreStack';
import { ordersStack } from './ordersStack';
import { profileStack } from './profileStack';
import { shopStack } from './shopStack';
import { TolvenarCardNavigator } from './TolvenarCardNavigator';

const coversTabBar = [
  'pinCodeEnable',
  'bankAccountErrorEligibility',
  'addBankAccount',
  'bankAccountErrorAddBank',
];
const showsProfileBar = ({ index = 0, routes }: NavigationRoute) =>
  !coversTabBar.includes(routes?.[index]?.routeName ?? '');

/** In the order of the bar, which shows only those that the consumer has. */
export const tabs = {
  kind: 'tabs',
  tabBar: BottomTabBar,
  routes: [
    {
      name: 'stores',
      path: 'stores',
      navigator: shopStack,
      icon: 'storeDirectoryTab',
      label: () => t('tabBar.shop'),
      onPress: tabBarOnPress('storeDirectory', 'Store Directory'),
    },
    {
      name: 'orders',
      path: 'orders',
      navigator: ordersStack,
      icon: 'ordersTab',
      label: () => t('tabBar.orders'),
      onPress: tabBarOnPress('ordersManagement', 'Orders'),
      isTabBarVisible: ({ index }) => index === 0,
    },
    {
      name: 'preApprovals',
      path: 'preApprovals',
      navigator: inStoreStack,
      icon: 'preApprovalTab',
      label: () => t('tabBar.inStore'),
      onPress: tabBarOnPress('preApproval', 'In-Store'),
    },
    {
      name: 'walletTab',
      path: 'tolvenarCard',
      navigator: TolvenarCardNavigator,
      icon: 'walletTab',
      label: () => t('tabBar.card'),
      onPress: pressCardTab,
      isTabBarVisible: (tab) => isTabBarVisible(tab) !== false,
    },
    {
      name: 'profileTab',
      path: 'profile',
      navigator: profileStack,
      icon: 'profileTab',
      label: () => t('tabBar.profile'),
      hasBadge: true,
      onPress: tabBarOnPress('profile', 'Profile'),
      isTabBarVisible: showsProfileBar,
    },
    {
      name: 'loyalty',
      path: 'loyalty',
      icon: 'loyaltyTab',
      label: () => t('tabBar.rewards'),
      hasBadge: true,
    },
  ],
} as const satisfies TabTable;
