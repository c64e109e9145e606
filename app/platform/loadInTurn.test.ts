/*
 * Drives the queue by hand. A stub collects the requested frames, the tests run them one by one,
 * and the addresses set so far show which images had their turn. The images are plain objects that
 * become complete only when a test says so.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { loadInTurn } from './loadInTurn';

afterEach(() => vi.unstubAllGlobals());

test('drawings load three at a time, past one that left and three that never come', () => {
  const turns: (() => void)[] = [];
  vi.stubGlobal('requestAnimationFrame', (turn: () => void) => turns.push(turn));
  // The frames get no time, so every comparison with it is false: the page never counts as late,
  // and nothing is held back.
  const passPictures = (count: number) => Array.from({ length: count }, () => turns.shift()?.());
  const images = [...'abcdefg'].map((name) => {
    const image = { name, src: '', complete: false, style: {} };
    const address = name === 'g' ? 'g.png' : `${name}.svg`;
    return Object.assign(image, { leave: loadInTurn(image as never, address) });
  });
  const askedFor = () => images.flatMap(({ name, src }) => (src ? name : [])).join('');

  passPictures(5);
  expect(askedFor()).toBe('abcg');
  images[3]?.leave();
  Object.assign(images[0] ?? {}, { complete: true });
  passPictures(1);
  expect(askedFor()).toBe('abceg');
  // Enough frames to outlast the patience of 30 twice: b and c are given up, which lets f in, and
  // once f is given up too no further frame is requested.
  passPictures(70);
  expect([askedFor(), turns]).toEqual(['abcefg', []]);
});

test('on a busy page they load one by one, those in sight first, and none while their list flies by', async () => {
  const turns: ((now: number) => void)[] = [];
  let see = (_changes: object[]) => {};
  vi.stubGlobal('requestAnimationFrame', (turn: () => void) => turns.push(turn));
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(listener: typeof see) {
        see = listener;
      }
      observe() {}
      unobserve() {}
    },
  );
  // The module looks for the observer as it loads and keeps its queue to itself, so this test
  // needs a new copy, loaded after the stubs are in place.
  vi.resetModules();
  const fresh = await import('./loadInTurn');
  const images = [...'abcdef'].map((name) => ({ name, src: '', complete: false, style: {} }));
  const leave = images.map((image) => fresh.loadInTurn(image as never, `${image.name}.svg`));
  const askedFor = () => images.flatMap(({ name, src }) => (src ? name : [])).join('');

  turns.shift()?.(0);
  for (const image of images.slice(0, 3)) image.complete = true;
  see([{ target: images[5], isIntersecting: true }]);
  // 60 ms since the last frame is more than the 25 that count as late, so a single drawing starts:
  // f, which is in sight, ahead of d and e.
  turns.shift()?.(60);
  expect(askedFor()).toBe('abcf');

  Object.assign(images[5] ?? {}, { complete: true });
  leave[3]?.();
  // As d left before its turn, loading is held until 76 + 150 = 226. This frame starts nothing,
  // and the one at 230 starts e.
  turns.shift()?.(76);
  expect(askedFor()).toBe('abcf');
  turns.shift()?.(230);
  expect(askedFor()).toBe('abcef');
});
