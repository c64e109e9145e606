/*
 * Shows a claimed offer as a row with a logo, channels, time left and description, and a button
 * that leads to the merchant. Pressing the row opens the offer's sheet instead. Both presses go
 * through one wrapper that logs them and applies the members-only check. The button's measured
 * width is kept in state and reserved as a margin beside the description, so that the text does
 * not run beneath it; a measured 0 leaves the last width in place.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { device } from '../../platform/device';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLStoreLogo } from '../../ui/screens/TLStoreLogo';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, rem } from '../../ui/theme/theme';
import { getChannelsText, getTimeRemainingText, hasEnded } from '../offerTexts';
import { TextBar } from '../shared/TextBar';
import { useMembersOnly } from '../shared/useMembersOnly';
import { getOffers } from '../store/actions';
import { getLoyaltyV2FeaturedOffersEnabled } from '../store/selectors';
import { merchantLinkOf, queueOfferAppliedMessage } from './merchantVisit';
import type { OfferCardProps } from './OfferCardProps';

/** An offer that has been claimed. */
export function LoyaltyActivatedOfferCard({
  offer,
  position,
  screenContext,
  isEnrolled,
  availableOffersCurrentCycle,
  style,
}: OfferCardProps) {
  const navigation = useNavigation();
  // The getOffers dispatched below is the action from the store, not the selector of the same name
  // that other screens read.
  const dispatch = useDispatch();
  const hasOffers = useSelector(getLoyaltyV2FeaturedOffersEnabled);
  const membersOnly = useMembersOnly(isEnrolled, screenContext);
  const { offerId, expirationDate } = offer;

  // Builds a press handler. The event is logged first, so it is recorded whatever membersOnly then
  // does with the proceed function it is handed.
  const pressOn = (control: string, proceed: () => void) => () => {
    ProductAnalytics.logEventWithProps(`Loyalty - ${control} - Pressed`, {
      screenContext,
      offerId,
      position,
      expirationDate,
      activationDate: offer.activatedDate,
    });
    membersOnly(control, proceed);
  };

  // isAlreadyActive makes the sheet offer the use of the claim and show expirationDate, where an
  // unclaimed offer would show its endDate.
  const openSheet = () =>
    navigation.navigate('loyaltyOfferBottomSheet', {
      offerId,
      availableOffersCurrentCycle,
      screenContext,
      isAlreadyActive: true,
    });

  // An offer past its expirationDate still opens the merchant, but no message about an applied
  // offer is queued for it.
  function openMerchant() {
    if (!hasEnded(expirationDate)) dispatch(queueOfferAppliedMessage(10_000));
    openLinkingURL({
      ...merchantLinkOf(offer),
      // Fetches the offers again on return, since the visit may have changed them. It stands after
      // the spread so that it wins over a handler of the same name.
      onBrowserClose: () => dispatch(getOffers(hasOffers)),
    });
  }

  // Larger texts make it wider.
  const [buttonWidth, setButtonWidth] = useState(BUTTON);

  // The button lies over the row, not in it: a screen reader finds no button inside another.
  return (
    <View testID="activatedOfferCard" style={[atoms.mb3, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        style={atoms.flx_row}
        onPress={pressOn('Active offers - Offer Card', openSheet)}
      >
        <View style={[tile, atoms.bg_gray96, atoms.aic, atoms.jcc, atoms.of_hidden]}>
          <TLStoreLogo
            imageUri={offer.merchantShopLogoUrl}
            storeName={offer.merchantName}
            size={atomSizes.h3}
            nameStyle={[atoms.f7, atoms.tc]}
          />
        </View>
        <View style={besideTile}>
          <View style={[spread, atoms.flx_wrap, { columnGap: 8 }]}>
            <TLText maxFontSizeMultiplier={1.3} style={atoms.f7}>
              {getChannelsText(offer.channels)}
            </TLText>
            <TLText maxFontSizeMultiplier={1.3} style={[atoms.f7, atoms.gray40]}>
              {getTimeRemainingText(expirationDate)}
            </TLText>
          </View>
          <View style={[atoms.flx_i, atoms.jcc, { marginRight: buttonWidth + atomSizes.mr2 }]}>
            <TLText numberOfLines={lines} maxFontSizeMultiplier={1.3} style={[atoms.f6, atoms.b]}>
              {offer.description}
            </TLText>
          </View>
        </View>
      </TouchableOpacity>
      <View
        pointerEvents="box-none"
        style={[atoms.absolute, atoms.right_0, atoms.bottom_1]}
        onLayout={({ nativeEvent }) => setButtonWidth((known) => nativeEvent.layout.width || known)}
      >
        <TLButton
          small
          semiRounded
          I18nId="loyaltyV2.activeOffersSection.offerButton"
          style={[atoms.ph1, { minWidth: BUTTON }]}
          onPress={pressOn('Active offers - Use Offer button', openMerchant)}
        />
      </View>
    </View>
  );
}

/**
 * Built from the card's own tile, spacing and button width, so the list keeps its shape when the
 * offers replace it. A change to the card's layout belongs here too.
 */
export const LoyaltyActivatedOfferCardLoading = () => (
  <View style={[atoms.flx_row, atoms.mb3]}>
    <TLHorizontalLoader style={tile} />
    <View style={besideTile}>
      <View style={spread}>
        <TextBar step="f7" width="30%" />
        <TextBar step="f7" width="20%" />
      </View>
      <View style={[spread, atoms.flx_i]}>
        <View style={atoms.flx_i}>
          <TextBar step="f6" width="85%" />
          <TextBar step="f6" width="55%" />
        </View>
        <TLHorizontalLoader width={BUTTON} height={34} style={atoms.br3} />
      </View>
    </View>
  </View>
);

/**
 * Serves as the button's minimum width, as the margin before the first measurement, and as the
 * width of its placeholder. The components above may use it because they read it while rendering,
 * after the module has loaded.
 */
const BUTTON = 6 * rem;
/** On narrow phones the words need more lines, and the list has the room. */
const lines = device.width < 375 ? undefined : 2;
/**
 * The logo plus padding on both sides: a logo of 48 with a padding of 8 would make a tile of 64.
 */
const TILE = atomSizes.h3 + 2 * atomSizes.pa2;
/**
 * Evaluated as the module loads, so TILE has to be defined above it.
 */
const tile = [atoms.br4, { width: TILE, height: TILE }];
const besideTile = [atoms.flx_i, atoms.ml3, atoms.pt1];
const spread = [atoms.flx_row, atoms.aic, atoms.jcsb];
