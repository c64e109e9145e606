import { currentLocale } from '../../i18n/translator';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { sendOrLookUp } from '../sendOrLookUp';
import { NobodyKnowsYet } from '../store/NobodyKnowsYet';

type Outcome =
  | { list: WishlistRecord }
  | {
      error: 'createListUniqueName' | 'createListGeneric' | 'updateListGeneric' | 'nobodyKnowsYet';
    };

/** Creates a list of this name, or gives it to the list `listId`, unless any list has it already. */
export async function saveWishlist(
  name: string,
  listId: string | undefined,
  isSameConsumer: () => boolean,
): Promise<Outcome> {
  const { getFavoriteProductLists, postProductWishlist, patchProductWishlist } =
    mobileApiProxyClient;
  const locale = currentLocale();
  async function findByName() {
    const { data } = await getFavoriteProductLists({ locale });
    return data.data.find((list) => list.name === name);
  }
  async function lookUp() {
    const list = await findByName();
    return list && { data: list };
  }
  const send = () =>
    listId ? patchProductWishlist({ name, listId, locale }) : postProductWishlist({ name, locale });

  try {
    const namesake = await findByName();
    if (!isSameConsumer()) return { error: 'createListGeneric' };
    if (namesake) return { error: 'createListUniqueName' };
  } catch {
    return { error: 'createListGeneric' };
  }
  try {
    return { list: (await sendOrLookUp(send, lookUp)).data };
  } catch (error) {
    if (error instanceof NobodyKnowsYet) return { error: 'nobodyKnowsYet' };
    return { error: listId ? 'updateListGeneric' : 'createListGeneric' };
  }
}
