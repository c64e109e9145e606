import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { faceOf } from '../../../server/cards/testCards';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { layOut } from '../../../tests/layOut';
import { phonePart } from '../../platform/phonePart';
import { normaliseExpiryText } from './normaliseExpiryText';
import { TLCardForm } from './TLCardForm';

const scanner = phonePart('cardScanner');
/**
 * The same year as on the card that is held up, so typed and scanned expiries can be compared.
 */
const { year } = faceOf('');

// `scanner` is shared by the whole file, so a flag that one test sets could otherwise reach the
// next.
beforeEach(() => {
  phonePart('cameraPermission').answer.set('allowed');
  scanner.isVerificationUnsupported.set(false);
});

/**
 * `properties` come last, so a test can replace the title or the handler as well.
 */
function open(properties: Partial<ComponentProps<typeof TLCardForm>> = {}) {
  const onSubmit = vi.fn();
  const app = drawApp({
    addCard: () => <TLCardForm buttonTitle="Add" onSubmit={onSubmit} {...properties} />,
  });
  act(() => goTo('addCard', {}));
  return { ...app, onSubmit };
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const put = (label: string, value: string) => fireEvent.change(field(label), { target: { value } });
/**
 * Adds each key to what the field shows by then, so the form's own spaces and slashes are fed back
 * into it as on a phone. An empty text only moves the focus, which makes the field before it lose
 * its own.
 */
function type(label: string, text: string) {
  act(() => field(label).focus());
  for (const key of text) put(label, field(label).value + key);
}
const submit = () => fireEvent.click(screen.getByTestId('submitCardBtn'));
const error = () => screen.queryByLabelText('Error message')?.textContent;

/**
 * The name is read before the card is held up, while a scanner is known to be shown.
 */
async function scan(card: Parameters<typeof scanner.holdUp>[0]) {
  fireEvent.click(screen.getByText('Scan Card'));
  await waitFor(() => expect(scanner.shown.get()).not.toBeNull());
  const name = scanner.shown.get()?.name;
  // The async `act` lets the promises behind the scan settle before the test looks at the fields.
  await act(async () => scanner.holdUp(card));
  return name;
}

// Slashes are dropped first and put back only between two digits of month and at least one of
// year: "12/" ends as "12", and "08259" loses its 9. "430" begins with neither 0 nor 1, so it gets
// no slash.
test.each([
  ['4', '04'],
  ['13', '01/3'],
  ['00', '0'],
  ['08259', '08/25'],
  ['12/', '12'],
  ['1325', '13/25'],
  ['430', '430'],
])('the expiry %s shows as %s', (typed, shown) => {
  expect(normaliseExpiryText(typed)).toBe(shown);
});

test('a number gets smaller in time to be read whole in its line', () => {
  open();
  layOut(field('cardNumber'), { width: 195 });
  const sizes = ['4', '4532 8809 2760', '4532 8809 2760 4098'].map((typed) => {
    put('cardNumber', typed);
    return Math.round(Number.parseFloat(field('cardNumber').style.fontSize));
  });
  expect(sizes).toEqual([20, 20, 16]);
});

test('the focus moves on with a complete field, which is judged as it then stands', () => {
  const { onSubmit } = open();
  expect(document.activeElement).toBe(field('cardNumber'));
  type('cardNumber', '4111111111111111');
  expect([document.activeElement, error()]).toEqual([field('cardHolderName'), undefined]);
  type('cardHolderName', 'Al');
  type('cardValidDate', `8${year}`);
  expect([document.activeElement, error()]).toEqual([field('cardSecurityCode'), undefined]);
  // The code is still empty here, so this must not reach `onSubmit`; the single call expected
  // below shows that it did not.
  submit();
  type('cardSecurityCode', '123');
  submit();
  expect(onSubmit.mock.calls).toEqual([
    [
      {
        cardNumber: '4111111111111111',
        cardHolderName: 'Al',
        cardExpiryMonth: '08',
        cardExpiryYear: year,
        cardSecurityCode: '123',
      },
    ],
  ]);

  // A 9 before two digits of year stays without a slash, so the expiry check fails and the call
  // count remains one.
  put('cardValidDate', `9${year}`); // no month is taken from it
  submit();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test('American Express has its own groups and code; only the first error shows', () => {
  open();
  type('cardNumber', '378282246310005');
  expect(field('cardNumber').value).toBe('3782 822463 10005');
  expect([document.activeElement, screen.queryByText('Scan Card')]).toEqual([
    field('cardNumber'),
    null,
  ]);
  type('cardSecurityCode', '123');
  // Leaving the code with three digits has it judged; the name is not, as it has only just got the
  // focus.
  type('cardHolderName', '');
  expect(error()).toBe('Security code must be four digits');
  // Now the name is left empty. It stands before the code, so its error takes the place of the
  // code's, which is still wrong.
  type('cardValidDate', '');
  expect(error()).toBe('Cardholder name is required');
});

test.each([
  ['AMEX', '1234'],
  ['MASTERCARD', '123'],
])('a saved %s asks only for its code', (brand, code) => {
  const { onSubmit } = open({
    initialCard: { brand, truncatedNumber: '3456', expiry: '2029-01-31', creditCardType: 'CREDIT' },
    cardNumberEditable: false,
    cardNameEditable: false,
    cardExpiryEditable: false,
    showCardTypeInFront: true,
  });
  // The expiry comes from the saved date, the number from `truncatedNumber`.
  expect([field('cardNumber').value, field('cardValidDate').value]).toEqual(['•••• 3456', '01/29']);
  expect(document.activeElement).toBe(field('cardSecurityCode'));
  expect(field('cardSecurityCode').maxLength).toBe(code.length);
  type('cardSecurityCode', code);
  submit();
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ cardSecurityCode: code }));
});

test('a Visa that is pasted over an American Express is grouped like a Visa', () => {
  open();
  // The second number arrives while the state still holds the first one's brand, so the groups
  // must follow the new digits.
  for (const number of ['378282246310005', '4111111111111111']) put('cardNumber', number);
  expect(field('cardNumber').value).toBe('4111 1111 1111 1111');
});

test.each([
  [false, 'Card scanner'],
  [true, 'Card verification'],
])(
  'with the flag %s, "%s" fills the form, whose expiry can then be changed',
  async (enabled, name) => {
    const { onSubmit, turnOn } = open();
    turnOn({ 'bouncer-card-ocr': { enabled } });
    type('cardHolderName', 'Al');
    // Neither a scan that gives nothing nor one without a number may replace the typed name.
    await scan(null);
    await scan({ holder: 'Nobody' });
    expect(field('cardHolderName').value).toBe('Al');

    expect(await scan(faceOf('5555555555554444'))).toBe(name);
    expect(
      ['cardNumber', 'cardHolderName', 'cardValidDate'].map((label) => field(label).value),
    ).toEqual(['5555 5555 5555 4444', 'Robin Tester', `08/${year}`]);
    // Typing has to drop the scanned expiry, or the field would go back to month 08.
    put('cardValidDate', `11/${year}`);
    type('cardSecurityCode', '123');
    expect(field('cardValidDate').value).toBe(`11/${year}`);
    submit();
    expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ cardExpiryMonth: '11' }));
  },
);

test('an unsupported scanner does not open', async () => {
  open().turnOn({ 'bouncer-card-ocr': { enabled: true } });
  scanner.isVerificationUnsupported.set(true);
  await act(async () => void fireEvent.click(screen.getByText('Scan Card')));
  expect(scanner.shown.get()).toBeNull();
});
