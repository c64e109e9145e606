/*
 * Builds the sheet of actions for a held card: retry the fill, cancel the purchase, or just carry
 * on. The returned function takes note of the page's origin, then opens the sheet with handlers
 * that work through the card hook. Retries are counted for as long as a card is held, and beyond a
 * limit each one also raises a toast.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { moveNow } from '../../base/navigation/moveNow';
import { REPLACE } from '../../base/navigation/records';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { showToastWithMoreOptions } from '../../ui/toast/store/actions';
import type { MenuAction } from '../browser/InAppBrowserBottomSheet';
import type { GhostCardLogger } from '../model/useGhostCardAnalyticsLogger';
import type { HeldCard } from './useHeldCard';

const RETRIES_WITHOUT_NOTICE = 2;

/** Gives the function that opens the sheet of what can be done with a held card. */
export function usePaymentOptions(
  { navigation, merchant, tokens, virtualCard }: ScreenProps<'ghostCardBrowser'>,
  card: HeldCard,
  log: GhostCardLogger,
) {
  const dispatch = useDispatch();
  const numOfRetryAttempts = useRef(0);
  useEffect(() => {
    // The count belongs to one card, so it starts again once that card is gone.
    if (!virtualCard) numOfRetryAttempts.current = 0;
  }, [virtualCard]);

  function retry(origin: string) {
    // Has to come before the fill, which refuses an origin that is neither the merchant's nor
    // asked for. If the page has moved to another such origin meanwhile, nothing is written there.
    card.allow(origin);
    card.fill();
    log('Single Use Card - Retry Payment Details Option Click', {
      numOfRetryAttempts: numOfRetryAttempts.current,
    });
    // The log above gets the count before this retry. The first two retries raise it to 1 and 2
    // and end here; the third makes it 3 and shows the toast, as does each one after it.
    if (++numOfRetryAttempts.current <= RETRIES_WITHOUT_NOTICE) return;
    dispatch(
      showToastWithMoreOptions({
        message: t('ghostCard.browser.toast.retryAttempts.title'),
        toastStatus: 'INFO',
        pressToDismiss: true,
        textToDismiss: t('ghostCard.browser.toast.retryAttempts.dismiss'),
        onTextToDimissPress() {
          if (navigation.isOpen()) log('Single Use Card - Max Retry Attempts');
        },
      }),
    );
  }

  // Without tokens there is no checkout to name, and the sheet leaves this row out.
  const cancel: MenuAction | undefined = tokens && {
    actionLabel: t('ghostCard.browser.optionCancel'),
    actionHandler() {
      // The cancel screen takes the sheet's place. It is given the card hook's own cancel, so that
      // asking twice for the same token shares one running request.
      moveNow({
        type: REPLACE,
        key: 'inAppBrowserBottomSheet',
        routeName: 'ghostCardCancelScreen',
        params: { merchant, tokens, cancel: card.cancel },
      });
      log('Single Use Card - Cancel Purchase Option Click');
    },
  };

  return function openOptions() {
    // The page that the consumer saw: under the sheet it may lead elsewhere.
    const origin = card.shownOrigin();
    const actions: MenuAction[] = [
      { actionLabel: t('ghostCard.browser.optionRetry'), actionHandler: () => retry(origin) },
      ...(cancel ? [cancel] : []),
      {
        actionLabel: t('ghostCard.browser.optionContinue'),
        actionHandler: () => log('Single Use Card - Continue with Purchase Option Click'),
      },
    ];
    navigation.navigate('inAppBrowserBottomSheet', {
      actions,
      underLineLabels: true,
      showChevrons: true,
    });
    log('Single Use Card - Payment Options Click');
  };
}
