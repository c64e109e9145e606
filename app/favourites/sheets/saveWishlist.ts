import { currentLocale } from '../../i18n/translator';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';

type Outcome =
  | { list: WishlistRecord }
  | { error: 'createListUniqueName' | 'createListGeneric' | 'updateListGeneric' };

/** Creates a list of this name, or gives it to the list `listId`, unless any list has it already. */
export async function saveWishlist(
  name: string,
  listId: string | undefined,
  isSameConsumer: () => boolean,
): Promise<Outcome> {
  const { getFavoriteProductLists, postProductWishlist, patchProductWishlist } =
    mobileApiProxyClient;
  const locale = currentLocale();
  const lists = await getFavoriteProductLists({ locale }).catch(() => undefined);
  if (!lists || !isSameConsumer()) return { error: 'createListGeneric' };
  if (lists.data.data.some((list) => list.name === name)) return { error: 'createListUniqueName' };
  try {
    const { data } = await (listId
      ? patchProductWishlist({ name, listId, locale })
      : postProductWishlist({ name, locale }));
    return { list: data };
  } catch {
    return { error: listId ? 'updateListGeneric' : 'createListGeneric' };
  }
}
