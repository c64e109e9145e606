/*
 * Shows a merchant's site in a web view and joins the card, the cart and the bars around it.
 * Reports from the web view go to the card and cart hooks: an address change updates where the
 * card may go, and a detected payment form turns the pay-later button on and tries a fill.
 * Pressing that button leads to the amount screen, and once the route has a virtual card the
 * screen fills it in, shows the toast and swaps the button for the options one. The card hook
 * comes first, because cart tracking and the payment options both work through it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { getBillingAddress } from '../../payment-methods/store/selectors';
import {
  type GhostCardMerchant,
  getGhostCardFillBillingAddressEnabled,
} from '../../services/flags/store/selectors';
import { recordError } from '../../services/reporting/errors';
import type { VirtualCard } from '../../services/typed/calls/singleUseCard';
import { TLInfoButton } from '../../ui/iconButtons/TLInfoButton';
import { atoms } from '../../ui/theme/theme';
import { type AutofillHandle, AutofillWebView } from '../autofill/AutofillWebView';
import { BrowserBottomBar } from '../browser/BrowserBottomBar';
import { BrowserHeader } from '../browser/BrowserHeader';
import { dismissKeyboard } from '../browser/dismissKeyboard';
import { KeyboardRoom } from '../browser/KeyboardRoom';
import { LoadProgress } from '../browser/LoadProgress';
import { refreshAction, shareAction } from '../browser/menuActions';
import { useBrowserPage } from '../browser/useBrowserPage';
import { ghostCardMappers } from '../model/ghostCardMappers';
import type { CheckoutTokens } from '../model/records';
import { WhiteScreen } from '../WhiteScreen';
import { BuyNowPayLaterButton, GhostCardOptionsButton } from './barButtons';
import { CardReadyToast } from './CardReadyToast';
import { PayLaterTip } from './PayLaterTip';
import { showDebugNotice } from './showDebugNotice';
import { useCartTracking } from './useCartTracking';
import { useHeldCard } from './useHeldCard';
import { usePaymentOptions } from './usePaymentOptions';

declare global {
  interface RouteParameters {
    ghostCardBrowser: {
      merchant: GhostCardMerchant;
      /** Lives here and nowhere else, and ends with the route. */
      virtualCard?: VirtualCard | null;
      /**
       * Dropping a card clears these together with it. The token also tells cards apart, so that a
       * late answer about an earlier checkout leaves a newer card alone.
       */
      tokens?: CheckoutTokens;
      /** What the card is good for. */
      amount?: string;
    };
  }
}

/** A merchant's site, whose payment form gets the single-use card. */
export function GhostCardBrowser(visit: ScreenProps<'ghostCardBrowser'>) {
  const { navigation, merchant, virtualCard, tokens, amount } = visit;
  const fillsBillingAddress = useSelector(getGhostCardFillBillingAddressEnabled);
  const billingAddress = useSelector(getBillingAddress);
  // True from the moment a form with card fields is reported until the next address report. It
  // colours the button, decides what a press does and tells cart tracking that the consumer is at
  // payment.
  const [cardFieldsDetected, setCardFieldsDetected] = useState(false);
  const [showPayLaterTip, setShowPayLaterTip] = useState(true);

  const view = useRef<AutofillHandle>(null);
  const close = () => navigation.goBack();
  const page = useBrowserPage(view, close);
  const card = useHeldCard(view, visit);
  // The rest, cartEvents, holds the handlers for detected carts and captured values, which are
  // spread onto the web view below.
  const { log, askForAmount, ...cartEvents } = useCartTracking(visit, card, cardFieldsDetected);
  const openOptions = usePaymentOptions(visit, card, log);

  // As an effect event it reads the current card functions and logger without making them
  // dependencies, so a mere redrawing neither fills the form nor logs again.
  const onCardArrival = useEffectEvent(() => {
    card.fill();
    log('Single Use Card - Viewed Creation Success Message');
  });
  useEffect(() => {
    if (virtualCard) onCardArrival();
  }, [virtualCard]);

  function onFormDetected(fields: string[]) {
    // A form without card fields, such as one for an address only, changes nothing here.
    if (!ghostCardMappers.containsCreditCardFields(fields)) return;
    setCardFieldsDetected(true);
    showDebugNotice('Credit card fields detected - button activated');
    // Without a card this writes nothing. It matters when the form appears after the card has
    // come, for instance on a later checkout page.
    card.fillByItself();
    log('Single Use Card - Viewed Payment Option in Cart');
  }

  function onPayLaterPress() {
    // A press on the grey button brings the tip back, in case the consumer has closed it, and goes
    // no further.
    if (!cardFieldsDetected) {
      setShowPayLaterTip(true);
      return log('Single Use Card - Disabled BNPL with Tolvenar Click');
    }
    // Must record the origin now: the fill on the card's arrival goes only to the merchant's own
    // domain or to an origin recorded here. A checkout hosted on another domain would otherwise
    // stay empty.
    card.allow(card.shownOrigin());
    askForAmount();
    log('Single Use Card - BNPL with Tolvenar Click');
  }

  // Wraps an opener so that the keyboard raised by a field in the page is dismissed before a sheet
  // or another screen comes up.
  const withoutKeyboard = (open: () => void) => () => {
    dismissKeyboard(view);
    open();
  };

  function openMenu() {
    const actions = [refreshAction(view), shareAction(merchant.url)];
    navigation.navigate('inAppBrowserBottomSheet', { actions });
  }

  function openHelp() {
    navigation.navigate('ghostCardHelpScreen', { merchant });
    log('Single Use Card - How it Works Click');
  }

  return (
    <WhiteScreen>
      {virtualCard && (
        <CardReadyToast key={tokens?.token} merchantName={merchant.name} amount={amount} />
      )}
      <BrowserHeader
        {...page.header}
        onMenuPress={withoutKeyboard(openMenu)}
        onClosePress={close}
      />
      <LoadProgress {...page.progressLine} style={atoms.bg_blackTransparent10} />
      <View style={atoms.flx_i}>
        <AutofillWebView
          {...page.webView}
          {...cartEvents}
          ref={view}
          source={{ uri: merchant.url }}
          autoFillProfile={
            fillsBillingAddress ? ghostCardMappers.mapConsumerProfile(billingAddress) : null
          }
          onFormDetected={onFormDetected}
          onFormRedrawn={card.refill}
          onAddressChange={(address) => {
            // The detected fields belonged to the page before, so the button goes grey until the
            // new page reports a form of its own.
            setCardFieldsDetected(false);
            // Sets the origin that each later fill is checked against. An address that can't be
            // read leaves it empty, and then no fill takes place.
            card.followAddress(address);
            page.showAddress(address.url);
          }}
          onError={(description) =>
            recordError(new Error(`GhostCardBrowser error: ${description} - URL: ${merchant.url}`))
          }
        />
        {showPayLaterTip && !virtualCard && (
          <PayLaterTip merchant={merchant} onClose={() => setShowPayLaterTip(false)} />
        )}
      </View>
      <BrowserBottomBar
        centerContent={
          virtualCard ? (
            <GhostCardOptionsButton onPress={withoutKeyboard(openOptions)} />
          ) : (
            <BuyNowPayLaterButton active={cardFieldsDetected} onPress={onPayLaterPress} />
          )
        }
        rightContent={<TLInfoButton style={atoms.pa3} onPress={withoutKeyboard(openHelp)} />}
      />
      <KeyboardRoom isActive={cardFieldsDetected} />
    </WhiteScreen>
  );
}
