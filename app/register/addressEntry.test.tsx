import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { startOwnService } from '../../tests/startOwnService';
import { NavigationService } from '../base/navigation/NavigationService';
import type { CountryCode } from '../base/settings';
import { phonePart } from '../platform/phonePart';
import type { ConsumerAddress } from '../profile/store/addresses';
import { setRegionData } from '../profile/store/consumerActions';
import { appDidEnterBackground, appDidEnterForeground } from '../services/device/store/actions';
import { watchPrivacyCover } from '../services/device/workflows/privacyCover';
import { AddressForm } from './AddressForm';
import { AddressSearchContainer } from './AddressSearchContainer';
import { useAddressFields } from './address-form/useAddressFields';
import { addressValidationRootSaga } from './doAddressValidation';
import { RegisterAddressBottomSheet } from './sheets/RegisterAddressBottomSheet';

const SEARCH = 'GET maps/api/place/autocomplete/json';
const LOOKUP = 'GET maps/api/place/details/json';

const service = await startOwnService();

function draw(Content: () => ReactNode, country: CountryCode | null = 'AU') {
  const screens = { login: Content, registerAddressBottomSheet: RegisterAddressBottomSheet };
  const app = drawApp(screens, [addressValidationRootSaga, watchPrivacyCover]);
  if (country) app.dispatch(setRegionData('OCEANIA', country));
  act(() => void NavigationService.navigate('login'));
  return app;
}

const field = (label: string) =>
  screen.getAllByLabelText<HTMLInputElement>(label)[0] as HTMLInputElement;
const type = (label: string, value: string) =>
  fireEvent.change(field(label), { target: { value } });
const choose = async (name: RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const searches = async () =>
  (await service.requests())
    .map(({ path }) => path)
    .filter((path) => path.includes('autocomplete'));

test('a burst of typing is one search, and a failed one leaves the earlier results', async () => {
  draw(() => <AddressSearchContainer v1Design={false} />);
  for (const text of ['12', '12 W', '12 Wat']) type('searchText', text);
  await screen.findByRole('button', { name: /Waterlily/ });
  expect(await searches()).toEqual([
    expect.stringMatching(/\?input=12%20Wat&key=[\w-]{39}&components=country:au&type=address$/),
  ]);
  expect(screen.getAllByText('12 Wat')).toHaveLength(3); // each in a bold text of its own

  await service.replyNext(SEARCH, { status: 200, body: 'no JSON' });
  type('searchText', '12 Wat(');
  await screen.findByText(/couldn’t search/);
  expect(screen.getByText('12 Waterlily Close, Manly, NSW')).toBeTruthy();
});

test('a slow reply to an earlier search is dropped', async () => {
  const told = vi.fn();
  draw(() => <AddressSearchContainer v1Design={false} onAddressSearchIsFetching={told} />);
  await service.hold(SEARCH);
  type('searchText', 'Wattle');
  await waitFor(async () => expect(await searches()).toHaveLength(1));
  type('searchText', 'Banksia');
  await screen.findByRole('button', { name: /Banksia/ });

  const { requests } = phonePart('reports');
  const answered = requests.get().length;
  await service.release();
  await waitFor(() => expect(requests.get()).toHaveLength(answered + 1));
  await act(() => service.requests());
  expect(screen.queryByText(/Wattle/)).toBeNull();
  expect(told.mock.calls.flat()).toEqual([true, true, false]);
});

test.each([true, false])(
  'a choice can fail, be made and be cleared (older: %s)',
  async (v1Design) => {
    const listeners = { onSelectedAddress: vi.fn(), onSelectionCleared: vi.fn() };
    draw(() => (
      <AddressSearchContainer v1Design={v1Design} isScreenFocused={() => false} {...listeners} />
    ));
    type('searchText', 'Banksia');
    await service.drop(LOOKUP);
    await choose(/Banksia/);
    await screen.findByText(/couldn’t load that address/);

    await choose(/Banksia/);
    await waitFor(() => expect(listeners.onSelectedAddress).toHaveBeenCalledOnce());
    expect(field('searchText').value).toBe('7 Banksia Rise, Fremantle, WA');
    expect(screen.queryByRole('button', { name: /Banksia/ })).toBeNull();
    expect(screen.queryByRole('alert')).toBeNull();

    await choose(/Close button/);
    expect(field('searchText').value).toBe('');
    expect(listeners.onSelectionCleared).toHaveBeenCalledOnce();
  },
);

test.each([true, false])(
  'a half-typed address outlasts a look at another app (older: %s)',
  async (v1Design) => {
    const app = draw(() => <AddressSearchContainer v1Design={v1Design} />);
    await waitFor(() => expect(document.activeElement).toBe(field('searchText')));
    type('searchText', 'Bank');
    await screen.findByRole('button', { name: /Banksia/ });

    app.dispatch(appDidEnterBackground());
    expect(app.route().routeName).toBe('splashScreen');
    await waitFor(() => expect(document.activeElement).not.toBe(field('searchText')));
    app.dispatch(appDidEnterForeground());
    await waitFor(() => expect(document.activeElement).toBe(field('searchText')));
    expect(field('searchText').value).toBe('Bank');
    expect(screen.getByRole('button', { name: /Banksia/ })).toBeTruthy();
  },
);

function Form({ forShipping = false }) {
  const [address, setAddress] = useState<ConsumerAddress>({});
  const edited = { address, forShipping, onAddressChange: setAddress };
  return <AddressForm {...edited} isScreenFocused={() => false} />;
}

test.each([
  ['AU', 2, ['Suburb', 'State', 'Postcode'], 4],
  ['NZ', 1, ['Suburb', 'City', 'Postcode'], 4],
  ['GB', 2, ['City', 'County', 'Postcode'], 8],
  ['US', 2, ['City', 'State', 'ZIP code'], 5],
  [null, 2, ['Suburb', 'State', 'Postcode'], -1],
] as const)('the form in %s has %i lines, %j', (country, lines, labels, maxLength) => {
  draw(() => <Form />, country);
  expect(screen.getAllByLabelText('address')).toHaveLength(lines);
  for (const label of labels) expect(screen.getByText(new RegExp(`^${label}$`, 'i'))).toBeTruthy();
  expect(Number(field('postcode').getAttribute('maxlength') ?? -1)).toBe(maxLength);
});

function Autofill() {
  const [address, setAddress] = useState<ConsumerAddress>({});
  const { line1, postcode } = useAddressFields({ address, onAddressChange: setAddress });
  function fill() {
    line1.onChangeText('7 Banksia Rise');
    postcode.onChangeText('BA1 1AA');
  }
  return (
    <button type="button" onClick={fill}>
      {[line1.value, postcode.value].join()}
    </button>
  );
}

test('a phone fills in all fields of an address at once', () => {
  draw(() => <Autofill />, 'GB');
  const button = screen.getByRole('button', { name: ',' });
  fireEvent.click(button);
  expect(button.textContent).toBe('7 Banksia Rise,BA1 1AA');
});

function leaveLineWithBox() {
  type('address', 'PO Box 12');
  fireEvent.blur(field('address'));
}
const refusal = () => screen.queryByText(/do not accept PO Box/);

test('an Australian post-office box is refused until the line is edited or the form goes', async () => {
  const app = draw(() => <Form />);
  leaveLineWithBox();
  expect(refusal()).not.toBeNull();
  type('address', 'PO Box 1');
  expect(refusal()).toBeNull();
  leaveLineWithBox();
  act(() => void NavigationService.goBack());
  await waitFor(() => expect(app.getState().address.errorKey).toBeNull());
});

test.each([
  ['GB', false],
  ['AU', true],
] as const)('leaving a line refuses nothing in %s, for parcels: %s', (country, forShipping) => {
  draw(() => <Form forShipping={forShipping} />, country);
  leaveLineWithBox();
  expect(refusal()).toBeNull();
});

test('the sheet confirms a whole address, and tells its opener once it has gone', () => {
  const app = draw(() => null, 'GB');
  const told: unknown[] = [];
  const address = { line1: '3 Larkspur Mews', suburb: 'Leeds', state: 'West Yorkshire' };
  act(
    () =>
      void NavigationService.navigate('registerAddressBottomSheet', {
        address,
        onSelect: (choice) => told.push(app.route().routeName, choice),
      }),
  );
  const confirm = screen.getByTestId('confirmAddress');
  type('postcode', 'N17G');
  fireEvent.click(confirm);
  expect(told).toEqual([]);

  type('postcode', 'N17GU');
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  expect(told).toEqual([
    'login',
    {
      selectedAddress: { ...address, postcode: 'N17GU' },
      description: '3 Larkspur Mews, Leeds, West Yorkshire',
      isSearchEntry: false,
    },
  ]);
});
