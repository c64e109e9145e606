/** A head and shoulders inside a circle, 24 by 24. */
export const profileDrawing =
  'M1 12A11 11 0 1 0 12 1 11 11 0 0 0 1 12m11 .75a3.5 3.5 0 1 1 2.47-1.03A3.5 3.5 0 0 1 12 12.75M12 21a9 9 0 0 0 6.26-2.53 6.75 6.75 0 0 0-12.52 0A9 9 0 0 0 12 21';
