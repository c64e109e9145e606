/*
 * Maps tab names to an icon component and the props it is drawn with, once for each look of the
 * bar. The tab icon components look a name up and spread `props` on the icon.
 */
import type { ComponentType } from 'react';
import {
  CardTabIcon,
  InStoreIconBlack,
  InStoreTabIcon,
  MedalIcon,
  OrdersIconBlack,
  OrdersTabIcon,
  ProfileIconBlack,
  ProfileTabIcon,
  ShopIconBlack,
  StoreDirectoryTabIcon,
  TLCardIconBlack,
} from '../../icons/IconIndex';
import type { IconProps } from '../../icons/IconProps';

/**
 * `props` may be left out, as for the classic wallet tab. A name outside the sets gives undefined
 * despite the record's type, so the users test for it.
 */
interface TabIcon {
  Icon: ComponentType<IconProps>;
  props?: IconProps;
}
const height = (value: number) => ({ style: { height: value } });

/** By tab name. The rewards tab is younger than this set, so its medal serves for both. */
export const classicIcons: Record<string, TabIcon> = {
  storeDirectoryTab: { Icon: StoreDirectoryTabIcon, props: height(20) },
  ordersTab: { Icon: OrdersTabIcon, props: height(20) },
  preApprovalTab: { Icon: InStoreTabIcon, props: height(20) },
  walletTab: { Icon: CardTabIcon },
  profileTab: { Icon: ProfileTabIcon, props: height(20) },
  loyaltyTab: { Icon: MedalIcon, props: { size: 20 } },
};

/**
 * Holds the same six names as `classicIcons`; a tab missing from one set would lose its icon in
 * that look.
 */
export const redesignedIcons: Record<string, TabIcon> = {
  storeDirectoryTab: { Icon: ShopIconBlack, props: height(28) },
  ordersTab: { Icon: OrdersIconBlack, props: height(28) },
  preApprovalTab: { Icon: InStoreIconBlack, props: height(28) },
  walletTab: { Icon: TLCardIconBlack, props: height(28) },
  profileTab: { Icon: ProfileIconBlack, props: height(28) },
  loyaltyTab: { Icon: MedalIcon, props: { size: 26, style: { alignSelf: 'center' } } },
};
