/*
 * Checks the icons of this folder and of the brands. The file names drive the tests that cover the
 * whole set, so a new icon is tested without being listed, and one that the index lacks makes the
 * helper throw. The remaining tests check size, colour and direction on chosen props.
 */
import { render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { describe, expect, it } from 'vitest';
import { palette } from '../../ui/theme/theme';
import * as icons from '../IconIndex';
import type { IconProps } from '../IconProps';

/**
 * LineIcon is left out because it has no drawing of its own and needs a path.
 */
const files = import.meta.glob(['./*Icon*.tsx', '../brands/*Icon.tsx', '!./LineIcon.tsx']);
/**
 * '../brands/VisaIcon.tsx' becomes 'VisaIcon'.
 */
const names = Object.keys(files).map((path) => path.split('/').at(-1)?.replace('.tsx', '') ?? '');
const catalogue: Readonly<Record<string, ComponentType<IconProps>>> = icons;

/**
 * Renders one icon and returns its outer box. It throws when the name or the box is missing, so
 * the tests need no null checks.
 */
function draw(name: string, props: IconProps = {}) {
  const Icon = catalogue[name];
  if (!Icon) throw new Error(`${name} is not in the index`);
  const { container } = render(<Icon testID="icon" {...props} />);
  const box = container.querySelector<HTMLElement>('[data-testid="icon"]');
  if (!box) throw new Error(`${name} has no box`);
  return box;
}

describe('the icons', () => {
  it('have a drawing each, unlike all others', () => {
    const drawings = names.map((name) => draw(name).querySelector('svg')?.innerHTML ?? '');
    expect(drawings.filter((drawing) => !/<(path|circle)/.test(drawing))).toEqual([]);
    // This shows that the search reached the brands; an empty list of names would pass the other
    // two expectations.
    expect(names).toContain('VisaIcon');
    // Two equal drawings would collapse into one entry and make the set smaller than the list.
    expect(new Set(drawings).size).toBe(names.length);
  });

  it('share no identifiers on the page', () => {
    expect(names.filter((name) => draw(name).querySelector('[id]'))).toEqual([]);
  });

  // One side in the style settles the other by the ratio: a height of 109 times 247 / 218 gives a
  // width of 123.5.
  it.each<[string, IconProps, string, string]>([
    ['BackIcon', {}, '24px', '24px'],
    ['LockIcon', { size: 12 }, '12px', '12px'],
    ['LockIcon', { size: 12, style: { width: 30 } }, '30px', '30px'],
    ['VisaIcon', { style: { width: 45 } }, '45px', '30px'],
    ['TolVenarIcon', { style: { height: 109 } }, '123.5px', '109px'],
  ])('%s with %j is %s by %s', (name, props, width, height) => {
    const { style } = draw(name, props);
    // A missing height counts as equal to the width.
    expect([style.width, style.height || style.width]).toEqual([width, height]);
  });

  it.each<[string, IconProps, string[]]>([
    ['BackIcon', {}, [palette.black]],
    ['BackIcon', { color: palette.white }, [palette.white]],
    ['OrdersTabIcon', {}, [palette.darkGray]],
    ['OrdersTabIcon', { color: palette.secondary }, [palette.secondary]],
    ['CheckIcon', {}, [palette.black, palette.white]],
    [
      'CheckIcon',
      { color: palette.primary, checkColor: palette.black },
      [palette.primary, palette.black],
    ],
    ['VisaIcon', { color: palette.primary }, ['#1A1F71', palette.white]],
  ])('%s with %j is drawn in %j', (name, props, colours) => {
    const shapes = [...draw(name, props).querySelectorAll('path, circle, rect')];
    const painted = shapes.map((shape) => {
      const fill = shape.getAttribute('fill');
      // A shape drawn in lines has no fill, so its stroke is taken as its colour.
      return fill === 'none' ? shape.getAttribute('stroke') : fill;
    });
    expect(painted).toEqual(colours);
  });

  it('points the thin chevron right unless told otherwise', () => {
    const line = (direction?: 'left' | 'right') => draw('ChevronIconThin', { direction }).innerHTML;
    expect(line('right')).toBe(line());
    expect(line('left')).not.toBe(line());
  });
});
