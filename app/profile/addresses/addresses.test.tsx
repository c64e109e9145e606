import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawProfile } from '../../../tests/drawProfile';
import * as consumer from '../store/consumerActions';

const typed = () => [
  ...['delivery name', 'phone number'].map(
    (name) => screen.getByRole<HTMLInputElement>('textbox', { name }).value,
  ),
  screen.getByRole<HTMLInputElement>('switch').checked,
];

test('name and phone go to and fro between search and form, also unchanged', () => {
  const app = drawProfile('addDeliveryAddress');
  app.type('delivery name', 'Ruth');
  app.type('phone number', '0491570157');
  expect(screen.queryByText('Save address')).toBeNull();
  for (const link of [/manually/, /^Search for/, /manually/, /^Search for/]) {
    app.press('Set as preferred address', 'switch');
    app.press(link, 'link');
    expect(typed()).toEqual(['Ruth', '0491570157', false]);
  }
});

test('by hand the postcode goes out in capitals, whatever the phone check says', () => {
  const app = drawProfile('addDeliveryAddressForm', [], { countryCode: 'GB' });
  app.type('phone number', '077x');
  screen.getByText('Please enter a valid mobile number.');
  app.type('postcode', 'ls1 4dy');
  app.press('Save address');
  expect(app.actions.at(-1)).toMatchObject({
    type: consumer.CREATE_CONSUMER_DELIVERY_ADDRESS,
    deliveryAddress: { phoneNumber: '077x', address: { postcode: 'LS1 4DY' } },
  });
});

test('the preferred address cannot be deleted, and deleting chooses nothing', () => {
  const app = drawProfile('updateDeliveryAddress');
  const data = [
    { id: 1, name: 'Isla', address1: 'Home', suburb: 'Perth', postcode: '6000', preferred: true },
    { id: 2, name: 'Ruth', address1: 'Work', preferred: false },
  ];
  app.dispatch({ type: consumer.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS, data });
  screen.getByText('Perth, 6000');
  app.press('Edit', 'link');
  app.actions.length = 0;
  app.press(/^Delete/);
  app.press(/^Ruth/, 'radio');
  expect(app.actions).toEqual([
    consumer.deleteConsumerDeliveryAddress(2),
    consumer.updateConsumerDeliveryPreferred(2),
  ]);
});
