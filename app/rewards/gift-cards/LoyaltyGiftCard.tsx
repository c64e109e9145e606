/*
 * Draws a gift card as a framed picture with the merchant's name below, along with a placeholder
 * of the same size. The caller says whether the card is locked and whether the user is enrolled
 * and eligible; these settle the dimming, the padlock and whether a press is accepted. A press is
 * logged, then passed to the members-only hook with a callback that opens the card's link.
 */
import { memo, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { CameraIcon, LockAltIcon } from '../../icons/IconIndex';
import { device } from '../../platform/device';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLLoadingImage } from '../../ui/screens/TLLoadingImage';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { TextBar } from '../shared/TextBar';
import { useMembersOnly } from '../shared/useMembersOnly';
import { withQueryValue } from '../shared/withQueryValue';
import type { LoyaltyGiftCardItem } from '../store/records';

/**
 * Worked out once, when the module loads. On a device 390 wide it is about 175, so two cards and
 * part of a third fit side by side.
 */
export const GIFT_CARD_WIDTH_CAROUSEL = device.width / 2.23;
/**
 * Slightly narrower than in the carousel: at 390 it is about 173, and two of them leave some 45
 * for the margins and the gap.
 */
export const GIFT_CARD_WIDTH_SCREEN = device.width / 2.26;
/**
 * Height over width: a card 175 wide gets a picture about 108 high.
 */
export const GIFT_CARD_IMAGE_RATIO = 29 / 47;

interface Box {
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

interface Props extends Box {
  giftCard: LoyaltyGiftCardItem;
  locked?: boolean;
  eligibleForGiftCard: boolean;
  isEnrolled: boolean;
  screenContext: string;
  /** Of the picture's frame. */
  style?: StyleProp<ViewStyle>;
}

/**
 * memo compares props one by one, so a card is skipped when its parent renders again with the same
 * values. A style array built inline would be new each time and undo that. Leaving out locked
 * gives a locked card.
 */
export const LoyaltyGiftCard = memo(function LoyaltyGiftCard({
  giftCard: { id, link, merchantName, imageUrl },
  width = GIFT_CARD_WIDTH_CAROUSEL,
  locked = true,
  eligibleForGiftCard,
  isEnrolled,
  screenContext,
  style,
  containerStyle,
}: Props) {
  // Keeps the address that failed, not a yes or no, so a card given another picture tries to load
  // it.
  const [failedUrl, setFailedUrl] = useState('');
  const membersOnly = useMembersOnly(isEnrolled, screenContext);
  const height = GIFT_CARD_IMAGE_RATIO * width;

  function open() {
    ProductAnalytics.logEventWithProps('Loyalty - Gift Card - Pressed', {
      giftCardId: id,
      giftCardMerchant: merchantName,
      giftCardLocked: locked,
      userIsEnrolled: isEnrolled,
      screenContext,
    });
    // The parameter is added only on opening; the stored link stays as it was.
    membersOnly('Gift Card', () =>
      openLinkingURL({ url: withQueryValue(link, 'hide_navigation', 'true') }),
    );
  }

  // The picture is 5% wider than its centred frame, so it runs over both sides and the frame cuts
  // it off.
  const picture =
    imageUrl === failedUrl ? (
      <View style={[atoms.absolute_fill, atoms.bg_gray90, atoms.aic, atoms.jcc]}>
        <CameraIcon color={palette.gray50} />
      </View>
    ) : (
      <View style={{ width: 1.05 * width, height }}>
        <TLLoadingImage
          source={{ uri: imageUrl }}
          resizeMode="cover"
          style={[atoms.w_100, atoms.h_100]}
          onError={() => setFailedUrl(imageUrl)}
        />
      </View>
    );

  // Someone not enrolled can press even a locked card, because the press is what leads to the
  // members-only step. For members, a locked card or missing eligibility disables it.
  return (
    <View testID="giftCard" style={[{ width }, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={merchantName}
        disabled={isEnrolled && (locked || !eligibleForGiftCard)}
        style={({ pressed }) => [
          frame,
          { height, opacity: locked ? 0.3 : 1 },
          style,
          pressed && atoms.b__black,
        ]}
        onPress={open}
      >
        {({ pressed }) => (
          <>
            {picture}
            {pressed && <View style={[atoms.absolute_fill, atoms.bg_primaryDark]} />}
          </>
        )}
      </Pressable>
      <View style={[atoms.flx_row, atoms.aic, atoms.mt2]}>
        {locked && <LockAltIcon testID="padlock" size={atomSizes.f6} style={atoms.mr1} />}
        <TLText numberOfLines={1} style={[atoms.flx_i, atoms.f6, atoms.b]}>
          {merchantName}
        </TLText>
      </View>
    </View>
  );
});

/**
 * Uses the same ratio and default width as the card, so the pictures line up when loading ends.
 */
export const LoyaltyGiftCardLoading = ({
  width = GIFT_CARD_WIDTH_CAROUSEL,
  containerStyle,
}: Box) => (
  <View style={[{ width }, containerStyle]}>
    <TLHorizontalLoader
      width={width}
      height={GIFT_CARD_IMAGE_RATIO * width}
      style={[atoms.br4, atoms.mb2]}
    />
    <TextBar step="f5" width="60%" />
  </View>
);

const frame = [atoms.ba, atoms.b__gray90, atoms.br4, atoms.of_hidden, atoms.aic, atoms.jcc];
