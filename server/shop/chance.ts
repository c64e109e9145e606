/** The item at a place of a list that goes round. */
export const round = <Item>(items: readonly Item[], place: number) =>
  items[place % items.length] as Item;

/** Dice that fall the same way for the same seed. */
export function chance(seed: number) {
  let state = seed;
  function next() {
    state = (state + 0x9e3779b9) | 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x85ebca6b);
    mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
  }
  const below = (limit: number) => Math.floor(next() * limit);
  return {
    below,
    between: (least: number, most: number) => least + next() * (most - least),
    oneIn: (count: number) => below(count) === 0,
    pick: <Item>(items: readonly Item[]) => round(items, below(items.length)),
  };
}

export type Chance = ReturnType<typeof chance>;
