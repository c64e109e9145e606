/*
 * Receives cart reports from the web view, remembers the latest cart and checks it against the
 * held card. If the amount no longer fits, or the products changed and may be restricted, it can
 * cancel the card through the card hook and tell the consumer by toast. A separate effect warns
 * when card fields are in sight but no cart is known. The remembered cart and the captured form
 * values also go along to the purchase amount screen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toCents } from '../../base/cents';
import { NUM_OF_PAYMENTS } from '../../base/constants/limits';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../base/constants/regions';
import type { ScreenProps } from '../../base/navigation/table';
import { useLatest } from '../../base/useLatest';
import { t } from '../../i18n/translator';
import { errorReporter } from '../../platform/errorReporter';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import {
  getGhostCardRestrictedItemsToastEnabled,
  getGhostCardUpdateUsingCancel,
} from '../../services/flags/store/selectors';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { showToast, showToastWithMoreOptions } from '../../ui/toast/store/actions';
import { ghostCardMappers } from '../model/ghostCardMappers';
import type { AutofillCart, AutofillValues } from '../model/records';
import { reportUnknownReply } from '../model/reportCallFailure';
import { useConfigSingleUseCard } from '../model/useConfigSingleUseCard';
import { useGenerateRequestBody } from '../model/useGenerateRequestBody';
import { useGhostCardAnalyticsLogger } from '../model/useGhostCardAnalyticsLogger';
import { showDebugNotice } from './showDebugNotice';
import type { HeldCard } from './useHeldCard';

const { buildScrapedDetailForApi, getCartPriceCents, hasCartProductsChanged, isCartEmpty } =
  ghostCardMappers;

const ZERO_QUANTITY =
  'Ghost card Pellix cart issue: cart contained product with quantity of null or 0';

/** Keeps what the merchant's pages tell of the cart, and sees that a held card still fits it. */
export function useCartTracking(
  { navigation, merchant, tokens, virtualCard, amount }: ScreenProps<'ghostCardBrowser'>,
  { cancelHeldCard, isAtMerchant, strangersDomain }: HeldCard,
  cardFieldsDetected: boolean,
) {
  const dispatch = useDispatch();
  const updatesUsingCancel = useSelector(getGhostCardUpdateUsingCancel);
  const checksRestrictions = useSelector(getGhostCardRestrictedItemsToastEnabled);
  const currency = CURRENCY_CODE_BY_COUNTRY_CODE[useSelector(getCountryCode)];
  // Read through current when the screen opens, because a toast's link keeps the function from the
  // drawing in which it was made.
  const merchantLimit = useLatest(useConfigSingleUseCard(merchant, currency));
  const generateRequestBody = useGenerateRequestBody(merchant);
  // The copy for drawing: it supplies the logger's currency and sets off the notice effect.
  // Handlers compare with the ref below instead, which is up to date at once.
  const [lastSeenCart, setLastSeenCart] = useState<AutofillCart | null>(null);
  /** Two reports may come before the next drawing. */
  const previousCart = useRef(lastSeenCart);
  const capturedValues = useRef<AutofillValues | null>(null);
  // Remembers that the consumer was told no cart was found, so that the good news follows only
  // after that warning.
  const cartNotDetectedShown = useRef(false);
  const log = useGhostCardAnalyticsLogger({
    merchant,
    transactionToken: tokens?.token,
    amount,
    currency: lastSeenCart?.currency,
  });

  const toastText = (key: string, values?: Record<string, string>) =>
    t(`ghostCard.browser.toast.${key}`, { merchantName: merchant.name, ...values });

  const showFailure = (message: string, link = toastText('dismiss'), onPress?: () => void) =>
    dispatch(
      showToastWithMoreOptions({
        message,
        toastStatus: 'FAILURE',
        textToDismiss: link,
        onTextToDimissPress: onPress,
      }),
    );

  function openPurchaseAmountScreen(cart: AutofillCart | null) {
    // A toast may outlive this route, and its link must not navigate once the browser is closed.
    if (!navigation.isOpen()) return;
    navigation.navigate('ghostCardPurchaseAmountScreen', {
      merchant,
      lastSeenCart: cart,
      merchantLimit: merchantLimit.current,
      strangersDomain: strangersDomain(),
      scrapedDetail: buildScrapedDetailForApi(cart, capturedValues.current),
    });
  }

  async function offerNewCard() {
    // Goes on only if the card is gone and the consumer should hear of it. While a cancel for the
    // same token is running this gives false, so several cart reports in a row don't each raise a
    // toast.
    if (!(await cancelHeldCard(tokens))) return;
    // The cart may change again while the cancel runs and the toast stands.
    showFailure(toastText('updateAmount.title'), toastText('updateAmount.dismiss'), () =>
      openPurchaseAmountScreen(previousCart.current),
    );
  }

  async function cancelIfRestricted(cart: AutofillCart, cardAmount: string) {
    const detail = buildScrapedDetailForApi(cart, capturedValues.current);
    const reply = await mobileApiProxyClient
      .analyzeSingleUseCard(generateRequestBody(cart, cardAmount, detail))
      .catch((error) => reportUnknownReply('analyze', error));
    const restricted = reply?.data.restrictedItems;
    // The tokens are those of the drawing in which the cart was reported. If a newer card has come
    // while the analysis ran, they no longer match and that card is kept.
    if (!restricted?.length || !(await cancelHeldCard(tokens))) return;
    showFailure(toastText('restrictedItems', { restrictedItems: restricted.join(', ') }));
  }

  function onCartDetected(reported: AutofillCart) {
    // Another shop's cart is no word about this card.
    if (virtualCard && !isAtMerchant()) return;
    const previous = previousCart.current;
    const hasChanged = hasCartProductsChanged(previous, reported);
    showDebugNotice(
      `Cart Detected \n\n Cart has changed since last seen cart = ${hasChanged}\n\n${JSON.stringify(reported)}`,
    );
    // A report without products keeps the earlier ones but takes all its other fields from the new
    // report. A later page that lists no items therefore doesn't wipe out what is known of the
    // cart.
    const keepsProducts = previous && isCartEmpty(reported);
    const merged = keepsProducts ? { ...reported, products: previous.products } : reported;
    // The ref is set before the state, so that a second report arriving before the next drawing is
    // compared with this one.
    previousCart.current = merged;
    setLastSeenCart(merged);

    if (virtualCard && amount) {
      const cardCents = toCents(Number(amount));
      const total = getCartPriceCents(reported);
      // The total may not exceed the card, nor be so small that the card is more than
      // NUM_OF_PAYMENTS times as large. If that constant were 4, a card of 10000 cents would fit
      // totals from 2500 to 10000; 2400 fails, since 2400 * 4 is 9600.
      const fits = total <= cardCents && total * NUM_OF_PAYMENTS >= cardCents;
      if (total > cardCents) log('Single Use Card - Cart Exceeds Amount Error');
      // At most one of the two checks runs for a report. The total is compared on each report, but
      // the restriction request is sent only when the products changed.
      if (updatesUsingCancel && !fits) offerNewCard();
      else if (checksRestrictions && hasChanged) cancelIfRestricted(merged, amount);
    }
    if (reported.products.some(({ quantity }) => quantity === 0)) {
      errorReporter.captureException(new Error(ZERO_QUANTITY), 'error', {
        merchant: merchant.name,
      });
    }
  }

  // An effect event, so it runs on a new cart or a change in the detected fields, and not because
  // the log or toast functions were made anew.
  const giveNotice = useEffectEvent((cart: AutofillCart | null, isAtPayment: boolean) => {
    if (!isCartEmpty(cart)) {
      if (cartNotDetectedShown.current) dispatch(showToast(toastText('cartDetected')));
      cartNotDetectedShown.current = false;
    } else if (isAtPayment) {
      log('Single Use Card - No Cart Detected Error');
      cartNotDetectedShown.current = true;
      showFailure(toastText('cartNotDetected'));
    }
  });
  useEffect(() => giveNotice(lastSeenCart, cardFieldsDetected), [lastSeenCart, cardFieldsDetected]);

  return {
    log,
    onCartDetected,
    onValuesCaptured(values: AutofillValues) {
      capturedValues.current = values;
    },
    // Takes the cart from the ref, so the screen gets the latest report even if it hasn't been
    // drawn yet.
    askForAmount: () => openPurchaseAmountScreen(previousCart.current),
  };
}
