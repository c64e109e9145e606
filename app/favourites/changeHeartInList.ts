import { fromHere } from '../base/navigation/fromHere';
import { currentLocale } from '../i18n/translator';
import { mobileApiProxyClient } from '../services/typed/mobileApiProxyClient';
import { type Dispatch, dispatchForThisConsumer } from './dispatchForThisConsumer';
import { errorNotice } from './errorNotice';
import { inTurn, isAnswered } from './heartTurns';
import { sendOrLookUp } from './sendOrLookUp';
import { extractAddFavoriteErrorMessage } from './store/extractAddFavoriteErrorMessage';
import { NobodyKnowsYet } from './store/NobodyKnowsYet';
import { getFavoriteIndexKey } from './store/records';

interface Heart {
  listId: string;
  productId: string;
  isFull: boolean;
}

/** Puts the product into the list, or takes it out, as its heart shows already. */
export function changeHeartInList(
  { listId, productId, isFull }: Heart,
  dispatch: Dispatch,
  onRefused?: () => void,
) {
  const tell = dispatchForThisConsumer(dispatch);
  const here = fromHere();
  const locale = currentLocale();
  const wish = { listId, locale, type: 'PRODUCT', attributes: { id: productId } } as const;
  const send = () =>
    isFull
      ? mobileApiProxyClient.postProductFavorite(wish)
      : mobileApiProxyClient.deleteFavoriteProductFromWishlist(wish);
  async function lookUp() {
    const { data } = await mobileApiProxyClient.getFavoriteProductWishlistItems({ listId, locale });
    return data.data.some(({ entity }) => entity.id === productId) === isFull || undefined;
  }
  const key = getFavoriteIndexKey('PRODUCT', productId);
  /** The heart may have been pressed again since. */
  const onTold = (isMade?: unknown) => {
    if (!isMade && !isAnswered(key)) onRefused?.();
  };
  inTurn(key, () => sendOrLookUp<unknown>(send, lookUp, onTold)).catch((error) => {
    tell(errorNotice(extractAddFavoriteErrorMessage(error), here));
    if (!(error instanceof NobodyKnowsYet)) onRefused?.();
  });
}
