/*
 * Draws one merchant as a tile that opens the merchant's address and logs the click. The tile
 * shows the logo until loading it fails; from then on the local state `hasFailed` puts a camera
 * icon and the merchant's name in its place. The badge lies over both forms.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { CameraIcon } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import type { GhostCardMerchant } from '../../services/flags/store/selectors';
import { openGhostCardMerchantURL } from '../../services/links/openGhostCardMerchantURL';
import { SHOP_CARD_WIDTH } from '../../shop/tileSize';
import { TLLoadingImage } from '../../ui/screens/TLLoadingImage';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';

export function GhostCardMerchantTile({ item }: { item: GhostCardMerchant }) {
  // Nothing sets this back, so a logo that failed once is not asked for again while the tile stays
  // mounted.
  const [hasFailed, setHasFailed] = useState(false);
  const { name, url, logo, shopDirectoryMerchantId } = item;

  // The event tells of the press, not of its success: it is logged right after the opening is
  // started, whatever comes of that.
  function open() {
    openGhostCardMerchantURL(item);
    ProductAnalytics.logEventWithProps('ShopDirectory - Store - Click', {
      shopUrl: url,
      merchantName: name,
      shopDirectoryMerchantId,
      isSingleUseCardStore: true,
    });
  }

  // The label gives the merchant's name to screen readers even while only the logo is to be seen.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      testID="ghostCardMerchantTile"
      style={tile}
      onPress={open}
    >
      {hasFailed ? (
        <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.bg_gray96, atoms.ph2, atoms.pt3]}>
          <CameraIcon size={28} color={palette.gray40} />
          <TLText numberOfLines={2} style={[atoms.f6, atoms.b, atoms.tc, atoms.mt1]}>
            {name}
          </TLText>
        </View>
      ) : (
        <TLLoadingImage
          source={{ uri: logo }}
          resizeMode="cover"
          style={[atoms.w_100, atoms.h_100]}
          onError={() => setHasFailed(true)}
        />
      )}
      <View style={badge}>
        <TLText I18nId="ghostCard.appOnlyBadge" style={[atoms.f8, atoms.b, atoms.white]} />
      </View>
    </TouchableOpacity>
  );
}

const tile = [
  rounded(12),
  atoms.of_hidden,
  atoms.ba,
  atoms.b__gray90,
  atoms.h4,
  atoms.mr2,
  atoms.mb2,
  { width: SHOP_CARD_WIDTH },
];
/**
 * Placed absolutely, so it takes no room from the logo, and drawn last with a `zIndex`, so it
 * stays on top.
 */
const badge = [
  atoms.absolute,
  atoms.top_1,
  atoms.left_1,
  atoms.bg_black,
  atoms.br2,
  atoms.ph2,
  { paddingTop: 2, paddingBottom: 2, zIndex: 101 },
];
