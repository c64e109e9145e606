/** A payment card, 24 by 24. */
export const cardDrawing =
  'M1 8.5h22V7a3 3 0 0 0-3-3H4a3 3 0 0 0-3 3zM23 17v-6.5H1V17a3 3 0 0 0 3 3h16a3 3 0 0 0 3-3M7.5 14.5h-2a1 1 0 0 0 0 2h2a1 1 0 0 0 0-2m4 0h1a1 1 0 0 1 0 2h-1a1 1 0 0 1 0-2';
