/** A payment card, 24 by 24. */
export const cardDrawing =
  'M1 9h22V7a3 3 0 0 0-3-3H4a3 3 0 0 0-3 3zm22 8v-6H1v6a3 3 0 0 0 3 3h16a3 3 0 0 0 3-3M7 15H5a1 1 0 0 0 0 2h2a1 1 0 0 0 0-2m4 0h1a1 1 0 0 1 0 2h-1a1 1 0 0 1 0-2';
