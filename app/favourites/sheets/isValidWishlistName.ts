/** Nothing is trimmed, and most emoji count as two. */
export const isValidWishlistName = (name: string) => name.length > 1 && name.length < 50;
