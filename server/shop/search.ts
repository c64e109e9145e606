import type { Shop } from './catalogue';
import { departments } from './categories';
import { goods } from './goods';

/** Small letters without accents, each at the place it had. */
const plain = (text: string) =>
  text.replace(/./g, (letter) => letter.toLowerCase().normalize('NFD')[0] ?? letter);

const wordsOf = (text: string): string[] => plain(text).match(/[\p{L}\d]+/gu) ?? [];

function topicsOf({ trade, goods: range }: Shop) {
  const department = departments.find(({ id }) => id === trade.parentId);
  const names = [trade, department, ...range.map((good) => goods[good])];
  return wordsOf(names.map((each) => `${each?.name.en} ${each?.name.fr}`).join(' '));
}

/** Shops for which every word of the text starts a word of their name, category or goods. Names count most. */
export function searchShops(shops: Shop[], text: string) {
  const asked = wordsOf(text);
  if (asked.length === 0) return [];
  const starts = (words: string[]) => (start: string) =>
    words.some((word) => word.startsWith(start));
  const inName = (shop: Shop) => asked.filter(starts(wordsOf(shop.name))).length;
  return shops
    .filter((shop) => asked.every(starts([...wordsOf(shop.name), ...topicsOf(shop)])))
    .sort((a, b) => inName(b) - inName(a));
}

/** The name in fragments, each with whether the text asked for it. */
export function highlight(name: string, text: string) {
  const asked = wordsOf(text).sort((a, b) => b.length - a.length);
  const fragments: [string, boolean][] = [];
  let done = 0;
  for (const { 0: word, index } of plain(name).matchAll(/[\p{L}\d]+/gu)) {
    const start = asked.find((each) => word.startsWith(each));
    if (!start) continue;
    fragments.push([name.slice(done, index), false]);
    done = index + start.length;
    fragments.push([name.slice(index, done), true]);
  }
  fragments.push([name.slice(done), false]);
  return fragments.filter(([fragment]) => fragment !== '');
}
