/*
 * Checks the sliding bar of the tab header and the presses of the segmented control. `show` draws
 * a header whose tabs get their places by hand, `bar` reads back the stretch that the bar covers,
 * and the tests vary the order of selecting and laying out.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { layOut } from '../../../tests/layOut';
import { SegmentedControl } from './SegmentedControl';
import { Tab } from './Tab';
import { TLTabHeader } from './TLTabHeader';

const widths = [60, 100, 60];

/**
 * No place equals -1, so that index leaves every tab unselected. A tab's x is the sum of the
 * widths before it: 0, 60 and 160.
 */
function show(selected: number) {
  const header = (index: number) => (
    <TLTabHeader
      options={['One', 'Second', 'Two'].map((name, place) => ({ name, selected: place === index }))}
    />
  );
  const { rerender } = render(header(selected));
  const layOutTab = (place: number, width = widths[place] ?? 0) =>
    layOut(screen.getAllByRole('tab')[place] as Element, {
      x: widths.slice(0, place).reduce((sum, other) => sum + other, 0),
      width,
    });
  return {
    select: (index: number) => rerender(header(index)),
    layOutTab,
    layOutAll() {
      for (const place of widths.keys()) layOutTab(place);
    },
  };
}

/** What the bar covers, stretched about its middle. */
function bar() {
  // The scale keeps the middle in place, so half of the lost width goes from each side: left 30,
  // width 100 and stretch 0.6 cover 50 to 110. Without a transform the defaults 0 and 1 apply.
  const style = (screen.getByRole('tablist').lastElementChild as HTMLElement).style;
  const [left = 0, stretch = 1] = (style.transform.match(/-?[\d.]+(?=px|\))/g) ?? []).map(Number);
  const width = Number.parseFloat(style.width);
  return { from: left + (width - width * stretch) / 2, to: left + (width + width * stretch) / 2 };
}

test('the bar lies under the selected tab, whatever the widths', () => {
  const { select, layOutAll, layOutTab } = show(0);
  layOutAll();
  expect(bar()).toEqual({ from: 0, to: 60 });
  select(1);
  expect(bar()).toEqual({ from: 60, to: 160 });
  // Only the selected tab grows here, so the bar must follow a new layout without a new selection.
  layOutTab(1, 120);
  expect(bar()).toEqual({ from: 60, to: 180 });
});

test('the first tab selected after the row was laid out gets a bar of its width', () => {
  const { select, layOutAll } = show(-1);
  layOutAll();
  expect(bar()).toEqual({ from: 0, to: 0 });
  select(2);
  expect(bar()).toEqual({ from: 160, to: 220 });
});

test('a tab selected before it is laid out gets its bar then', () => {
  const { select, layOutTab } = show(0);
  layOutTab(0);
  select(1);
  layOutTab(1);
  expect(bar()).toEqual({ from: 60, to: 160 });
});

test('each half of a segmented control has a press of its own', () => {
  const [left, right] = [vi.fn(), vi.fn()];
  render(
    <SegmentedControl>
      <Tab leftTab selected I18nId="orders.ordersManagement.tabTitle1" onPress={left} />
      <Tab I18nId="orders.ordersManagement.tabTitle2" onPress={right} />
    </SegmentedControl>,
  );
  fireEvent.click(screen.getByRole('tab', { name: 'All orders', selected: false }));
  expect([left.mock.calls.length, right.mock.calls.length]).toEqual([0, 1]);
});
