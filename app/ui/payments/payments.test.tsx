import { render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { now } from '../../platform/clock';
import { setRegionData } from '../../profile/store/consumerActions';
import { TLPaymentDateListHorizontal } from './TLPaymentDateListHorizontal';
import { TLPaymentDateListVertical } from './TLPaymentDateListVertical';
import { TLPaymentProgress } from './TLPaymentProgress';

const today = dayjs(now()).format('YYYY-MM-DD');

function show(list: ReactNode, countryCode: 'AU' | 'US' = 'AU') {
  const store = startStore([]);
  store.dispatch(setRegionData(countryCode === 'US' ? 'NORTH_AMERICA' : 'OCEANIA', countryCode));
  return render(<Provider store={store}>{list}</Provider>);
}

test.each([
  ['AU', '05 Mar'],
  ['US', 'Mar 05'],
] as const)('in %s an instalment’s day reads %s', (countryCode, day) => {
  show(<TLPaymentDateListHorizontal paymentDates={['2024-03-05']} />, countryCode);
  screen.getByText(day);
});

test.each([
  [{ paymentDates: [today, '2024-03-05'] }, 2],
  [{ paymentDates: [today, 'soon', '2024-03-05', '2024-03-06', '2024-03-07'] }, 1],
  [{ paymentDates: [today], loading: true }, 4],
  [{}, 4],
])('of the four cells with %j, %i shimmer', (props, count) => {
  const { container } = show(<TLPaymentDateListHorizontal {...props} />);
  expect(screen.queryAllByTestId('horizontalLoader')).toHaveLength(count);
  expect(container.querySelectorAll('svg')).toHaveLength(4);
});

test('the vertical list names each instalment, and what is due today is paid', () => {
  const { container } = show(
    <TLPaymentDateListVertical
      paymentDates={[today, '2024-03-05', null, dayjs('2024-04-02'), '2024-04-16']}
      paymentAmounts={[
        { amount: '10.00', currency: 'AUD' },
        { amount: 7.5, currency: 'AUD' },
      ]}
    />,
  );
  const rows = [...(container.firstElementChild?.children ?? [])].map((row) =>
    [...row.querySelectorAll('[dir]')].map((text) => text.textContent).filter(Boolean),
  );
  expect(rows).toEqual([
    ['First payment', '$10.00', 'Today', 'Paid'],
    ['Second payment', '$7.50', '05 March 2024'],
    ['Final payment', '02 April 2024'],
    ['Payment', '16 April 2024'],
  ]);
});

test.each([
  [-2, false],
  [-1, true],
  [1, true],
  [2, false],
])(
  'a purchase of this moment is dated %i days from the phone’s day: it reads "Today": %s',
  (days, isTold) => {
    const date = dayjs(now()).add(days, 'day').format('YYYY-MM-DD');
    show(<TLPaymentDateListVertical paymentDates={[date]} />);
    show(<TLPaymentDateListHorizontal paymentDates={[date]} />);
    expect(screen.queryAllByText('Today')).toHaveLength(isTold ? 2 : 0);
  },
);

test.each([
  [{}, true],
  [{ size: 'sm', index: 4 }, true],
  [{ size: 'sm', index: 5 }, false],
  [{ size: 'sm', index: -1 }, false],
  [{ size: 'sm-checked', index: 4 }, true],
  [{ size: 'sm-checked', index: 3 }, false],
] as const)('there is a badge for %j: %s', (props, exists) => {
  const { container } = render(<TLPaymentProgress {...props} />);
  expect(container.querySelector('svg') !== null).toBe(exists);
});

test.each([
  [1, '0 1 35 20'],
  [2, '0 1 20 35'],
  [3, '1 1 5 20'],
])('%i quarters of the ring run clockwise from the top', (index, end) => {
  const { container } = render(<TLPaymentProgress size="sm" index={index} />);
  const [start, ...arc] = container.querySelector('path')?.getAttribute('d')?.split('A') ?? [];
  const numbers = arc
    .join()
    .split(' ')
    .map((text) => Math.round(Number(text)));
  expect([start, numbers.join(' ')]).toEqual(['M20 5', `15 15 0 ${end}`]);
});
