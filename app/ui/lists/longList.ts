/** For every list that can grow long: few rows at a time, so that no frame has much to draw. */
export const longList = { maxToRenderPerBatch: 4, windowSize: 7 } as const;

/** `getItemLayout` for rows that are all this high: the list need not measure them. */
export const rowsOfHeight =
  (length: number, top = 0) =>
  (_rows: unknown, index: number) => ({ length, offset: top + length * index, index });
