import { atomSizes } from '../theme/theme';

/** A field for several lines begins at its top. With this, a card's number stands where other fields have their text. */
export const oneLine = { lineHeight: 0.8 * atomSizes.h2, paddingTop: 0.3 * atomSizes.h2 };
