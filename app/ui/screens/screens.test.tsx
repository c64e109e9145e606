/*
 * Renders the parts of screens to the DOM and checks what they show while loading, after an image
 * has arrived or failed, and what a press on a link does. Image events are fired by hand, so no
 * test waits for a download.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text, TextInput } from 'react-native';
import { expect, test, vi } from 'vitest';
import { RouteContext } from '../../base/navigation/contexts';
import type { NavigationHandle } from '../../base/navigation/table';
import { TLLegalFooter } from './TLLegalFooter';
import { TLLoadingContainer } from './TLLoadingContainer';
import { TLLoadingImage } from './TLLoadingImage';
import { TLOnboardingContainer } from './TLOnboardingContainer';
import { TLOrderedList } from './TLOrderedList';
import { TLStoreLogo } from './TLStoreLogo';

/**
 * Looks the image up anew on each call, as a rerender may have replaced it, and fails the test if
 * there is none.
 */
const picture = () => document.querySelector('img') ?? expect.unreachable();

// Run both ways, because the container builds a scrolling body and a still one in separate
// branches.
test.each([true, false])('a loading body keeps its heading, scrolling: %s', (scroll) => {
  const { container } = render(
    <TLLoadingContainer isLoading scroll={scroll} header="Orders" subheader="All of them">
      <Text>Shoes</Text>
    </TLLoadingContainer>,
  );
  // Throws when nothing matches, so the lookup is itself a check.
  screen.getByLabelText('loading');
  // "Shoes" is missing, as the spinner has taken the place of the children.
  expect(container.textContent).toBe('OrdersAll of them');
});

test('an element is a heading of its own, without the subheading', () => {
  const { container } = render(
    <TLLoadingContainer header={<Text>My heading</Text>} subheader="All of them" />,
  );
  expect(container.textContent).toBe('My heading');
});

test('a form’s page shows nothing but the spinner while it loads', () => {
  const { container } = render(
    <TLOnboardingContainer isLoading header="Your name">
      <Text>First name</Text>
    </TLOnboardingContainer>,
  );
  screen.getByLabelText('loading');
  // Unlike in the loading container, the heading is gone as well.
  expect(container.textContent).toBe('');
});

test('a list counts what it leaves out', () => {
  const { container } = render(
    <TLOrderedList>
      <Text>First</Text>
      {null}
      <Text style={{ opacity: 0.5 }}>Third</Text>
    </TLOrderedList>,
  );
  // The null takes number 2 with it, so the list goes from 1 to 3.
  expect(container.textContent).toBe('1.First3.Third');
  // The opacity is the child's own and the growth comes from the list: cloning has to merge the
  // styles, not replace them.
  const { opacity, flexGrow } = screen.getByText('Third').style;
  expect([opacity, flexGrow]).toEqual(['0.5', '1']);
});

test('an indicator lies over an image until it has arrived, and never again', () => {
  const image = (uri: string) => (
    <TLLoadingImage
      source={{ uri }}
      renderLoadingIndicator={() => <Text>Loading</Text>}
      onError={() => {}}
    />
  );
  const { rerender } = render(image('https://shop.example/a.png'));
  screen.getByText('Loading');
  fireEvent.load(picture());
  expect(screen.queryByText('Loading')).toBeNull();
  // The same instance gets a new source, and still counts as loaded.
  rerender(image('https://shop.example/b.png'));
  expect(picture().src).toBe('https://shop.example/b.png');
  expect(screen.queryByText('Loading')).toBeNull();
});

test('a store whose logo can’t be loaded shows its name, also with the next logo', () => {
  const logo = (imageUri?: string, displayError = true) => (
    <TLStoreLogo imageUri={imageUri} storeName="Shoe shop" displayError={displayError} />
  );
  const { container, rerender } = render(logo('https://shop.example/a.png'));
  // The name must not appear while the logo may still arrive.
  expect(container.textContent).toBe('');
  fireEvent.error(picture());
  screen.getByText('Shoe shop');
  // The failure is remembered by the instance, so the second address isn't tried.
  rerender(logo('https://shop.example/b.png'));
  screen.getByText('Shoe shop');
  rerender(logo('https://shop.example/b.png', false));
  // Not even an empty box is left when the name is unwanted.
  expect(container.firstChild).toBeNull();
});

test('the footer leads to the legal documents and puts the keyboard away', () => {
  // The only part of the navigation handle that the footer is given here, hence the cast.
  const navigate = vi.fn();
  render(
    <RouteContext value={{ navigate } as unknown as NavigationHandle}>
      <TextInput aria-label="Name" />
      <TLLegalFooter />
    </RouteContext>,
  );
  for (const name of ['Terms', 'Privacy']) {
    // Focused anew before each press, so that each link has to put the keyboard away by itself.
    screen.getByLabelText('Name').focus();
    fireEvent.click(screen.getByRole('link', { name }));
    // The body is the active element once the input has lost its focus.
    expect(document.activeElement).toBe(document.body);
  }
  // Compares whole argument lists, so a further argument to `navigate` would fail too.
  expect(navigate.mock.calls).toEqual([['termsWebView'], ['privacyWebView']]);
});
