/*
 * Draws the bottom sheet of one store's offer from its route parameters: picture, name, offer
 * text, terms and a button that leads to the store. Heights travel in a loop: the scroll view
 * reports its content height, the first report fixes the spare room given to `OfferText`, and the
 * taller text then causes a further report. Each report also decides whether the sheet itself
 * scrolls.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLButton } from '../../ui/buttons/TLButton';
import { sentenceCase } from '../../ui/format/textCase';
import { TLStoreLogo } from '../../ui/screens/TLStoreLogo';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import type { StoreRecord } from '../store/records';
import { TileImage } from '../tiles/TileImage';
import { OfferText } from './OfferText';

declare global {
  interface RouteParameters {
    offerBottomSheet: Pick<
      StoreRecord,
      | 'name'
      | 'mainImage'
      | 'logo'
      | 'offerTeaser'
      | 'offerText'
      | 'offerTerms'
      | 'offerCtaTitle'
      | 'offerUrl'
      | 'storeUrl'
      | 'merchantId'
    > & { storeId?: string | number | null; context?: string; screenContext?: string };
  }
}

/**
 * The most the scrolling part may take of the device's height: on a device 800 high that is 648.
 */
const maxHeight = 0.81 * device.height;

export function OfferBottomSheet({
  name = '',
  mainImage,
  logo,
  offerTeaser,
  offerText,
  offerTerms,
  offerCtaTitle,
  storeUrl,
  storeId,
  merchantId,
}: ScreenProps<'offerBottomSheet'>) {
  const [isTall, setIsTall] = useState(false);
  /** Left over by the sheet as it opens, for an offer of many words. */
  const [room, setRoom] = useState<number>();
  const scrolling = useScrollEvents({ scrollEnabled: isTall });

  // Without a store address a press does nothing, and neither event is logged. With one, both
  // events are sent before the link is opened.
  function openStore() {
    if (!storeUrl) return;
    ProductAnalytics.logEventWithProps('ShopDirectory - Store - Click', { shopUrl: storeUrl });
    EventTracker.trackEvent('outgoing_link', { outgoingUrl: storeUrl });
    openLinkingURL({ url: storeUrl, storeId, merchantId });
  }

  return (
    <TLBottomSheet
      hidePill
      showCloseButton
      title={offerTeaser ?? undefined}
      delayAnimationValue={50}
    >
      <ScrollView
        {...scrolling}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={{ maxHeight }}
        contentContainerStyle={sheetBody}
        onContentSizeChange={(_, height) => {
          // Content that exactly fills the limit counts as tall too. With a limit of 648, a
          // content height of 700 turns scrolling on and 500 turns it off.
          setIsTall(height >= maxHeight);
          // Only the first report sets the room. `OfferText` grows into it, so working it out
          // again from the grown content would take back what was just given. With a limit of 648
          // and a first height of 500 the room stays 148; a first height above the limit gives 0,
          // never a negative room.
          setRoom((known) => known ?? Math.max(0, maxHeight - height));
        }}
      >
        <View style={card}>
          <View style={atoms.w_50}>
            <TileImage uri={mainImage} />
          </View>
          <View style={[atoms.w_50, atoms.pa3, atoms.jcsb]}>
            <TLText accessibilityRole="header" style={[atoms.f5, atoms.b, atoms.mb3]}>
              {name}
            </TLText>
            <OfferText text={offerText} room={room ?? 0} />
            <View style={logoRow}>
              <TLStoreLogo imageUri={logo} storeName={name} />
            </View>
          </View>
        </View>
        {offerTerms ? (
          <TLText style={[atoms.f6, atoms.modalGray, atoms.mb4]}>{offerTerms}</TLText>
        ) : null}
        <TLButton
          type="primary"
          semiRounded
          fullWidth
          style={[atoms.h3, rounded(12)]}
          onPress={openStore}
        >
          {offerCtaTitle ? sentenceCase(offerCtaTitle) : t('shop.offer.defaultOfferModalButton')}
        </TLButton>
      </ScrollView>
    </TLBottomSheet>
  );
}

const card = [
  atoms.flx_row,
  atoms.bg_white,
  atoms.bw3,
  atoms.b__gray80,
  atoms.br4,
  atoms.of_hidden,
  atoms.mb3,
];
const logoRow = [atoms.aife, atoms.jcfe, { height: 48 }];
