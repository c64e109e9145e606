/*
 * Checks that a name is free, then creates or renames a wishlist, and returns each failure as an
 * `Outcome` instead of throwing. The order matters: because no list had the name before the
 * change, a list found under it afterwards shows that the change arrived.
 */
import { currentLocale } from '../../i18n/translator';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { sendOrLookUp } from '../sendOrLookUp';
import { NobodyKnowsYet } from '../store/NobodyKnowsYet';

export type Outcome =
  | { list: WishlistRecord }
  | {
      /**
       * `CreateWishlistBottomSheet` builds its translation keys from these words, so a new one
       * needs a text of the same name.
       */
      error: 'createListUniqueName' | 'createListGeneric' | 'updateListGeneric' | 'nobodyKnowsYet';
    };

/**
 * Creates a list of this name, or gives it to the list `listId`, unless any list has it already. While nobody knows
 * yet, `onTold` gets the outcome once somebody does.
 */
export async function saveWishlist(
  name: string,
  listId: string | undefined,
  isSameConsumer: () => boolean,
  onTold: (outcome: Outcome) => void,
): Promise<Outcome> {
  const { getFavoriteProductLists, postProductWishlist, patchProductWishlist } =
    mobileApiProxyClient;
  const locale = currentLocale();
  async function findByName() {
    const { data } = await getFavoriteProductLists({ locale });
    // Compares exactly: `Gifts` and `gifts` are two names.
    return data.data.find((list) => list.name === name);
  }
  async function lookUp() {
    const list = await findByName();
    return list && { data: list };
  }
  const failure = { error: listId ? 'updateListGeneric' : 'createListGeneric' } as const;
  const send = () =>
    listId ? patchProductWishlist({ name, listId, locale }) : postProductWishlist({ name, locale });

  try {
    const namesake = await findByName();
    // Stops before the change would be sent for another consumer. Which error it is doesn't
    // matter, as the sheet drops the outcome in this case.
    if (!isSameConsumer()) return { error: 'createListGeneric' };
    if (namesake) return { error: 'createListUniqueName' };
  } catch {
    // Nothing was sent yet. A rename gets this error too, and not `updateListGeneric`, which would
    // close the sheet.
    return { error: 'createListGeneric' };
  }
  try {
    const { data } = await sendOrLookUp(send, lookUp, (found) =>
      onTold(found ? { list: found.data } : failure),
    );
    return { list: data };
  } catch (error) {
    return error instanceof NobodyKnowsYet ? { error: 'nobodyKnowsYet' } : failure;
  }
}
