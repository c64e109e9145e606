/*
 * Presents one offer in a bottom sheet, where it can be claimed, used, or skipped in favour of a
 * plain visit to the merchant. Claiming runs through the store: the button dispatches the request,
 * the offer's status turns to ACTIVATED, and an effect then closes the sheet and opens the
 * merchant. Which words and which action apply follows from a few flags derived on each render. A
 * ref records that the sheet is closing and blocks further presses.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import {
  getMissingPointsToActivateOffer,
  getNumberOfOffersToActivate,
  hasEnded,
} from '../offerTexts';
import { tallSheetBody } from '../shared/tallSheetBody';
import { withQueryValue } from '../shared/withQueryValue';
import * as actions from '../store/actions';
import type { LoyaltyOffer } from '../store/records';
import { getLoyaltyV2FeaturedOffersEnabled, getOfferById, getOffers } from '../store/selectors';
import { merchantLinkOf, queueOfferAppliedMessage } from './merchantVisit';
import { OfferDetails } from './OfferDetails';

/**
 * These values are fixed when the card is pressed and do not follow the store. The sheet relies on
 * that to tell an offer claimed here from one claimed before.
 */
interface Params {
  offerId: number;
  /** Claims left when the card was pressed. */
  availableOffersCurrentCycle: number;
  screenContext: string;
  isAlreadyActive?: boolean;
}

/**
 * Merged into the app's table of routes, which is what types the parameters of this sheet.
 */
declare global {
  interface RouteParameters {
    loyaltyOfferBottomSheet: Params;
  }
}

export function LoyaltyOfferBottomSheet({
  navigation,
  ...params
}: ScreenProps<'loyaltyOfferBottomSheet'>) {
  const offer = useSelector(getOfferById(params.offerId));
  // Leaves when the store has no such offer, at the start or later on. It is an effect because
  // navigation must not happen during rendering.
  useEffect(() => {
    if (!offer) navigation.goBack();
  }, [navigation, offer]);
  return offer ? <OfferSheet {...params} offer={offer} /> : null;
}

function OfferSheet({
  offer,
  offerId,
  availableOffersCurrentCycle,
  screenContext,
  isAlreadyActive = false,
}: Params & { offer: LoyaltyOffer }) {
  const dispatch = useDispatch();
  const hasOffers = useSelector(getLoyaltyV2FeaturedOffersEnabled);
  const { isFetching, errorMessage } = useSelector(getOffers);
  const sheet = useRef<SheetHandle>(null);
  // A ref and not state: handlers see the change at once, without waiting for a render.
  const isClosing = useRef(false);

  // endDate limits the claiming, so it does not matter for an offer that is already active;
  // expirationDate limits the use.
  const isOver = hasEnded(offer.endDate) && !isAlreadyActive;
  // Only in this state does the button claim. An offer that is over loses its heading but keeps
  // the button to the merchant.
  const isUnlocked = offer.availableOffersCount > 0 && !isAlreadyActive && !isOver;
  // True once a claim made in this sheet has reached the store, since isAlreadyActive keeps its
  // value from the opening.
  const isJustClaimed = offer.status === 'ACTIVATED' && !isAlreadyActive;
  const facts = { offerId, isUnlocked, screenContext, isAlreadyActive };
  // The last claim must not turn the sheet into "Almost there!" while it slides away.
  const { title, subTitle, button } = isAlreadyActive
    ? wordsToUse()
    : isUnlocked || isJustClaimed
      ? wordsToClaim(availableOffersCurrentCycle)
      : { ...wordsToGoOn(offer), ...(isOver && { title: '', subTitle: '' }) };

  // Returns to the hub if the sheet was opened there, otherwise to the stores, and then refreshes
  // the offers.
  function onBrowserClose() {
    moveNow(plain(screenContext === 'hub' ? 'loyalty' : 'stores'));
    dispatch(actions.getOffers(hasOffers));
  }

  function openMerchant() {
    if (isClosing.current) return;
    // The message is queued for a claimed offer that can still be used; visiting the merchant
    // without a claim queues none.
    const isClaimed = isAlreadyActive || isJustClaimed;
    if (isClaimed && !hasEnded(offer.expirationDate)) dispatch(queueOfferAppliedMessage(5000));
    const url = withQueryValue(offer.merchantShopUrl, 'storeName', offer.merchantName);
    // The link opens through the sheet's closing call, not beside it. The url with the store's
    // name stands after the spread, so it is the one used.
    sheet.current?.closeBottomSheetAndDo(() =>
      openLinkingURL({ ...merchantLinkOf(offer), url, onBrowserClose }),
    );
  }

  // Whatever has come over the sheet meanwhile goes first.
  const isFocused = useIsFocused();
  // Has no dependency list, so it runs after every render with the current openMerchant; the
  // isClosing check there stops repeats once onClose has run. A claim confirmed while another
  // screen is on top waits until the sheet has focus again.
  useEffect(() => {
    if (isJustClaimed && isFocused) openMerchant();
  });

  function proceed() {
    if (isClosing.current) return;
    ProductAnalytics.logEventWithProps(`${EVENT} - Activate offer button - Pressed`, {
      ...facts,
      merchantShopId: offer.merchantShopId,
      merchantIds: offer.merchantIds,
    });
    // Claiming does not open the merchant here. That follows from the effect above when the status
    // changes, so after a failed request the sheet stays open.
    if (isUnlocked) dispatch(actions.activateOffers([offerId]));
    else openMerchant();
  }

  // The ref is set first, so that a press during the closing has no effect.
  function onClose() {
    isClosing.current = true;
    ProductAnalytics.logEventWithProps(`${EVENT} - Dismissed`, facts);
  }

  return (
    <TLBottomSheet ref={sheet} hidePill showCloseButton onClose={onClose}>
      <View style={tallSheetBody}>
        {title ? (
          <View style={atoms.mb4}>
            <TLText accessibilityRole="header" style={[atoms.f3, atoms.b]}>
              {title}
            </TLText>
            <TLHtmlText html={subTitle} />
          </View>
        ) : null}
        <OfferDetails
          offer={offer}
          endsAt={isAlreadyActive ? offer.expirationDate : offer.endDate}
        />
        {errorMessage ? <TLErrorText style={atoms.tc}>{errorMessage}</TLErrorText> : null}
        <TLButton
          semiRounded
          loading={isFetching}
          disabled={isFetching || isJustClaimed}
          onPress={proceed}
        >
          {button}
        </TLButton>
        <TLHtmlText
          html={offer.termsAndConditions}
          fontSize={atomSizes.f8}
          lineHeight={atoms.lh_f8}
          color={palette.gray60}
          tagsStyles={{ a: { ...atoms.gray60, ...atoms.underline } }}
          containerStyle={atoms.mt3}
        />
      </View>
    </TLBottomSheet>
  );
}

const EVENT = 'Loyalty - Activate offer bottomSheet';
const texts = 'loyaltyV2.offers.activateOffer';

/**
 * The empty title makes the sheet leave out the whole heading. These are functions so that t runs
 * at rendering and not when the module loads.
 */
const wordsToUse = () => ({
  title: '',
  subTitle: '',
  button: t('loyaltyV2.activeOffersSection.offerButton'),
});

/**
 * Takes the count from the moment of the press, so the number does not drop while the sheet closes
 * after a claim.
 */
const wordsToClaim = (claimsLeft: number) => ({
  title: t(`${texts}.title`),
  subTitle: getNumberOfOffersToActivate(claimsLeft),
  button: t(`${texts}.activateButton`),
});

/**
 * For an offer that cannot be claimed yet: with 60 of 100 points earned, the subtitle tells of the
 * 40 still missing.
 */
const wordsToGoOn = (offer: LoyaltyOffer) => ({
  title: t(`${texts}.unableToActivateTitle`),
  subTitle: getMissingPointsToActivateOffer(
    offer.pointsEarnedTowardNextOffer,
    offer.totalPointsForNextOffer,
  ),
  button: t(`${texts}.continueToMerchantButton`, { merchantName: offer.merchantName }),
});
