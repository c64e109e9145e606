/*
 * Draws a wallet with a clasp. The path outlines areas instead of tracing centre lines, which is
 * why isFilled is set.
 */
import { GreyIcon } from './GreyIcon';

export const TolvenarCardIcon = () => (
  <GreyIcon
    isFilled
    width={22}
    height={22}
    d="M4 7h15v3h-2a3 3 0 1 0 0 6h2v3H4a1 1 0 0 1-1-1V6.83A3 3 0 0 0 4 7M1 4a3 3 0 0 1 3-3h13a2 2 0 0 1 2 2v2a2 2 0 0 1 2 2v3.27A2 2 0 0 1 22 12v2a2 2 0 0 1-1 1.73V19a2 2 0 0 1-2 2H4a3 3 0 0 1-3-3zm2 0a1 1 0 0 1 1-1h13v2H4a1 1 0 0 1-1-1m17 10v-2h-3a1 1 0 0 0-1 1 1 1 0 0 0 1 1z"
  />
);
