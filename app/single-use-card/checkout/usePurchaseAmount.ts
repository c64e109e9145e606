import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fromHere } from '../../base/navigation/fromHere';
import type { ScreenProps } from '../../base/navigation/table';
import { currentLocale } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { getCreditLimit as fetchCreditLimit } from '../../profile/store/creditLimitActions';
import { getCreditLimit, getIsCreditLimitFetched } from '../../profile/store/creditLimitSelectors';
import { isValidDecimalNumber } from '../../register/checks/numbers';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { useOneAtATime } from '../../ui/buttons/useOneAtATime';
import { centsToDollarsString, getDecimalSeparatorForLocale } from '../../ui/format/money';
import {
  CREATE_CARD_ERROR_ANALYTICS_EVENTS,
  REDIRECT_CANCEL_URL,
  REDIRECT_CONFIRM_URL,
} from '../model/ghostCardConstants';
import { reportUnknownReply } from '../model/reportCallFailure';
import { useGenerateRequestBody } from '../model/useGenerateRequestBody';
import { useGhostCardAnalyticsLogger } from '../model/useGhostCardAnalyticsLogger';
import { amountError, createErrorText, refusalOf } from './amountErrors';

const AMOUNT_WITHOUT_CART = '200.00';

/** The amount as it is suggested, typed and checked, and the checkout that is made of it. */
export function usePurchaseAmount({
  navigation,
  merchant,
  merchantLimit,
  lastSeenCart,
  scrapedDetail,
}: ScreenProps<'ghostCardPurchaseAmountScreen'>) {
  const dispatch = useDispatch();
  const log = useGhostCardAnalyticsLogger({ merchant });
  const generateRequestBody = useGenerateRequestBody(merchant);
  const creditLimit = useSelector(getCreditLimit);
  const isBalanceKnown = useSelector(getIsCreditLimitFetched);

  const starting = lastSeenCart ? centsToDollarsString(lastSeenCart.total) : AMOUNT_WITHOUT_CART;
  const [text, setText] = useState(starting);
  /** A point was just typed behind the same number: more is coming. */
  const [isUnfinished, setIsUnfinished] = useState(false);
  const [suggested, setSuggested] = useState<string>();
  const [analyzing, setAnalyzing] = useState(lastSeenCart !== null);
  const [creating, setCreating] = useState(false);
  const [refusal, setRefusal] = useState<string>();

  const begin = useEffectEvent(() => {
    dispatch(fetchCreditLimit());
    if (!lastSeenCart) return;
    mobileApiProxyClient
      .analyzeSingleUseCard(generateRequestBody(lastSeenCart, starting, scrapedDetail))
      .then(({ data }) => {
        const { amount } = data.suggestedCheckoutDetails.suggestedCheckoutAmount;
        setText(amount);
        setSuggested(amount);
      })
      .catch(() => {}) // the cart's own total stays
      .finally(() => setAnalyzing(false));
  });
  useEffect(() => begin(), []);

  const amount = Number.parseFloat(text);
  const balance = isBalanceKnown ? Number(creditLimit.amount) : undefined;
  const fault = amountError(amount, merchant.name, merchantLimit, balance);

  function onChangeText(entered: string) {
    const typed = entered.replace(getDecimalSeparatorForLocale(currentLocale()), '.');
    const isTakenIn = typed === '' || typed.endsWith('.') || isValidDecimalNumber(typed);
    if (creating || !isTakenIn) return;
    setIsUnfinished(typed.endsWith('.') && Number.parseFloat(typed) === amount);
    setRefusal(undefined);
    setText(typed);
  }

  const create = useOneAtATime(async () => {
    // While the portal slides in the button is there again.
    if (!navigation.isFocused()) return;
    setCreating(true);
    setRefusal(undefined);
    dismissKeyboard();
    log('Single Use Card - Entered Amount');
    const here = fromHere();
    try {
      const { data } = await mobileApiProxyClient.createSingleUseCard({
        ...generateRequestBody(lastSeenCart, text, scrapedDetail),
        userInput: {
          usingSuggestedAmount: text === suggested,
          usingUserOverrideAmount: text !== suggested && text !== starting,
        },
      });
      here.leadOn('portalRedirectWebView', {
        redirectCheckoutUrl: data.redirectCheckoutUrl,
        redirectConfirmUrl: REDIRECT_CONFIRM_URL,
        redirectCancelUrl: REDIRECT_CANCEL_URL,
        token: data.token,
        singleUseCardToken: data.singleUseCardToken,
        amount: text,
      });
    } catch (error) {
      setRefusal(createErrorText(error));
      const event = CREATE_CARD_ERROR_ANALYTICS_EVENTS[refusalOf(error).errorCode ?? ''];
      if (event) log(event);
      reportUnknownReply('create', error);
    } finally {
      setCreating(false);
    }
  });

  return {
    text,
    /** By the consumer. */
    isChanged: text !== starting && text !== suggested,
    analyzing,
    creating,
    errorText: refusal ?? (analyzing || isUnfinished ? null : fault),
    valid: !analyzing && isBalanceKnown && isValidDecimalNumber(text) && !fault,
    includesShipping: amount === Number(suggested) && amount > Number(starting),
    onChangeText,
    create,
  };
}
