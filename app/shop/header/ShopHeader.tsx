import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { NavigationOf } from '../../base/navigation/table';
import { getAppIAV2Enabled } from '../../services/flags/store/selectors';
import { createListHeaderHideSnapAnimation } from '../../ui/animation/createListHeaderHideSnapAnimation';
import { TLLogo } from '../../ui/brand/TLLogo';
import { TLGradientWhite } from '../../ui/layout/TLGradientWhite';
import { rounded } from '../../ui/theme/rounded';
import { getStatusBarOffset } from '../../ui/theme/statusBarOffset';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { featuredStoresScroll, scrollEndDragVelocity } from '../home/homeScroll';
import { getSelectedStoreTab } from '../store/selectors';
import { FavoritesIntroTooltip } from './FavoritesIntroTooltip';
import {
  FavoritesShopHeaderButton,
  ShopCategoriesMenuButton,
  ShopProfileButton,
} from './HeaderButtons';
import { SearchRow } from './SearchRow';

interface Props {
  navigation: NavigationOf;
  currentRouteName: string;
}

const SEARCH_ROW_WAY = 70;

const createSlide = () =>
  createListHeaderHideSnapAnimation(
    featuredStoresScroll,
    scrollEndDragVelocity,
    new Animated.Value(0),
    SEARCH_ROW_WAY,
    [0, 1],
    [0, 1],
  );

export function ShopHeader({ navigation, currentRouteName }: Props) {
  const searchMode = currentRouteName === 'searchContainer';
  const appIA2Enabled = useSelector(getAppIAV2Enabled);
  const [tooltipTop, setTooltipTop] = useState<number>();
  const [{ start, translateY }] = useState(createSlide);
  useEffect(() => start(), [start]);
  // Search and map stay put, however far the home beside them is scrolled.
  const isHome = useSelector(getSelectedStoreTab) !== 'inStore' && !searchMode;
  const slide = { transform: [{ translateY: isHome ? translateY : 0 }] };
  const top = getStatusBarOffset();

  function calculateIconPosition({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered screen has no sizes.
    if (layout.height) setTooltipTop(top + layout.y + layout.height + atomSizes.h1 / 2);
  }

  return (
    <>
      <View pointerEvents="none" style={[veil, { height: top + atomSizes.mt5 }]}>
        <TLGradientWhite colors={fadingWhite} start={{ x: 0, y: 0.5 }} />
      </View>
      {/* It would cover the text field, and the heart is gone. */}
      {!searchMode && tooltipTop !== undefined && <FavoritesIntroTooltip top={tooltipTop} />}
      <View pointerEvents="box-none" style={[box, { top }]}>
        <View style={[topRow, appIA2Enabled ? { paddingTop: 12, paddingBottom: 12 } : atoms.pv3]}>
          {appIA2Enabled ? (
            <ShopProfileButton searchMode={searchMode} />
          ) : (
            <ShopCategoriesMenuButton searchMode={searchMode} />
          )}
          <TLLogo style={atoms.w_35} />
          <FavoritesShopHeaderButton searchMode={searchMode} onLayout={calculateIconPosition} />
        </View>
        <Animated.View testID="searchRow" style={slide}>
          <View style={behindCorners} />
          <SearchRow navigation={navigation} searchMode={searchMode} style={searchRow} />
        </Animated.View>
      </View>
    </>
  );
}

const radius = 12;
const fadingWhite = [palette.white, 'rgba(255,255,255,0)'];
const veil = [atoms.absolute, atoms.top_0, atoms.w_100, { opacity: 0.8, zIndex: 1 }];
const box = [
  atoms.absolute,
  atoms.asc,
  atoms.w_95,
  atoms.of_hidden,
  rounded(radius),
  { zIndex: 2 },
];
const topRow = [
  atoms.flx_row,
  atoms.aic,
  atoms.jcsb,
  atoms.ph3,
  atoms.bg_primary,
  rounded(radius),
  { zIndex: 1 },
];
const behindCorners = [
  atoms.absolute,
  atoms.w_100,
  atoms.bg_primary,
  { top: -radius, height: radius + 1 },
];
const searchRow = [atoms.bg_primary, atoms.ph2, atoms.pb2, rounded(radius), atoms.br__bottom];
