/*
 * Checks the drawn icons, and some from other folders, by rendering them and reading the outer box
 * and the svg inside it. One test compares the icon files with the index; the others send names
 * and props through a shared helper. RoundedLeftArrowIcon is added to the lookup by hand because
 * the index leaves it out.
 */
import { render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { expect, it } from 'vitest';
import { palette } from '../../ui/theme/theme';
import * as index from '../IconIndex';
import type { IconProps } from '../IconProps';
import { RoundedLeftArrowIcon } from './RoundedLeftArrowIcon';

const icons: Readonly<Record<string, ComponentType<IconProps>>> = {
  ...index,
  RoundedLeftArrowIcon,
};

/**
 * Renders one icon and finds its box by test ID. Box and drawing can each be null, so the tests
 * use optional chaining. The props are spread after testID, so passing another testID would leave
 * the box unfound.
 */
function draw(name: string, props: IconProps & { opacity?: number } = {}) {
  const Icon = icons[name];
  if (!Icon) throw new Error(`There is no ${name}`);
  const { container } = render(<Icon testID="icon" {...props} />);
  const box = container.querySelector<HTMLElement>('[data-testid="icon"]');
  const drawing = container.querySelector('svg');
  return { box, drawing };
}

it('offers every icon by name but the left arrow and what others are made of', () => {
  const files = Object.keys(import.meta.glob('./*Icon*.tsx'));
  const names = files.map((file) => file.slice('./'.length, -'.tsx'.length));
  // A name that still has a dot after the slicing, as a platform variant would, is not expected in
  // the index.
  const hidden = names.filter((name) => !(name in index) && !name.includes('.'));
  expect(hidden).toEqual(['BlackIcon', 'GreyIcon', 'RoundedLeftArrowIcon']);
});

// The last two numbers are the rounded sides. BankIcon stays at 24 although a size of 50 is
// passed, and BiometricIcon without a size has no sides at all.
it.each<[string, IconProps, number, number]>([
  ['MedalIcon', { size: 26 }, 26, 26],
  ['TLCardIconBlack', { style: { height: 28 } }, 24, 28],
  ['ShopIconBlack', { style: { height: 52 } }, 54, 52],
  ['OrdersIconBlack', { style: { height: 28 } }, 25, 28],
  ['BankIcon', { size: 50 }, 24, 24],
  ['NewBarcodeIcon', { style: { width: 58 } }, 58, 46],
  ['RoundedRightArrowIcon', {}, 32, 32],
  ['BiometricIcon', { size: 40 }, 40, 40],
  ['BiometricIcon', {}, Number.NaN, Number.NaN],
  ['EllipsisIcon', { size: 24, style: { width: 50 } }, 24, 24],
])('%s with %j is %d by %d', (name, props, width, height) => {
  const style = draw(name, props).box?.style;
  // An unset side becomes an empty string and parses to NaN, which toEqual accepts as equal to
  // NaN.
  const sides = [style?.width ?? '', style?.height ?? ''].map(Number.parseFloat);
  expect(sides.map(Math.round)).toEqual([width, height]);
});

it('keeps the size of a black drawing in a larger box', () => {
  // The box is 54 by 52 here, twice the drawing.
  const { drawing } = draw('ShopIconBlack', { style: { height: 52 } });
  expect([drawing?.getAttribute('width'), drawing?.getAttribute('height')]).toEqual(['27', '26']);
});

it('rounds the dots to whole pixels of the phone', () => {
  const dots = [...(draw('EllipsisIcon', { size: 24 }).box?.children ?? [])];
  const sizes = dots.map((dot) => {
    const { width, height, borderTopLeftRadius } = getComputedStyle(dot);
    return [width, height, borderTopLeftRadius].join(' ');
  });
  expect(sizes).toEqual(['4px 4px 2px', '4px 4px 2px', '4px 4px 2px']);
});

it('hands what the medal does not use to its drawing', () => {
  const { drawing } = draw('MedalIcon', { opacity: 0.5 });
  expect(drawing?.outerHTML).toContain('opacity');
});

it.each([
  ['RoundedRightArrowIcon', palette.deprecated_secondary, ''],
  ['RoundedLeftArrowIcon', palette.secondary, 'rotate(180deg)'],
])('%s has a tile of %s', (name, tile, turn) => {
  const { box, drawing } = draw(name);
  expect(drawing?.querySelector('rect')?.getAttribute('fill')).toBe(tile);
  expect(box?.style.transform).toBe(turn);
});
