import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { NavigationService } from '../../base/navigation/NavigationService';
import {
  THREEDS_INIT_REQUEST_SUCCESS,
  THREEDS_USER_CANCEL,
  threeDSInit,
} from '../store/threeDSActions';
import { isResultAddress } from './isResultAddress';
import { ThreeDSChallengeScreen } from './ThreeDSChallengeScreen';

const continuation = {
  traceId: 'trace',
  workflow: 'PAYNOW',
  originalAction: {},
  backRoute: 'order',
} as const;
let app: ReturnType<typeof drawApp>;

beforeEach(() => {
  app = drawApp({ addCard3DSWebView: ThreeDSChallengeScreen });
  app.dispatch(threeDSInit('trace', 'ORDER_PAY_NOW', false, 'PAYNOW'));
  app.dispatch({
    type: THREEDS_INIT_REQUEST_SUCCESS,
    data: { challengeRequired: true, challengeUri: 'https://bank.example/check', threeDSId: '1' },
  });
  act(() => void NavigationService.navigate('addCard3DSWebView', continuation));
});

const frame = () => screen.getByTitle<HTMLIFrameElement>('Web page');
const tapOutside = () => fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
const isCancelled = () => app.types().includes(THREEDS_USER_CANCEL);

test.each([
  ['https://secure.tolvenar.example/any?thing', true],
  ['http://LOCALHOST:4000', true],
  ['https://notsecure.tolvenar.example/', false],
  ['https://secure.tolvenar.example.bank.example/', false],
  ['https://secure.tolvenar.example:1@bank.example/', false],
  ['https://bank.example/?next=https://localhost/', false],
])('%s ends the challenge: %s', (url, isResult) => {
  expect(isResultAddress(url)).toBe(isResult);
});

test('two loads of the result end the challenge once, and it cannot be cancelled then', () => {
  const source = frame().contentWindow;
  act(() => {
    for (const url of ['https://bank.example/2', 'http://localhost/1', 'http://localhost/2']) {
      const data = { from: 'webViewPage', type: 'shows', url };
      dispatchEvent(new MessageEvent('message', { source, origin: new URL(url).origin, data }));
    }
  });
  screen.getByText('Verifying...');
  tapOutside();
  expect(
    app.actions.filter(({ type }) => type === 'ORDER_PAY_NOW_USER_COMPLETE_3DS'),
  ).toMatchObject([continuation]);
  expect(isCancelled()).toBe(false);
});

test('a tap outside cancels, but not during a pinch', () => {
  const fingers = [
    { identifier: 1, force: 1 },
    { identifier: 2, force: 1 },
  ];
  fireEvent.touchStart(frame(), { touches: fingers, changedTouches: fingers });
  tapOutside();
  expect(isCancelled()).toBe(false);
  fireEvent.touchEnd(frame(), { touches: [], changedTouches: fingers });
  tapOutside();
  expect(isCancelled()).toBe(true);
});

test('going back cancels too', async () => {
  act(() => void NavigationService.goBack());
  await waitFor(() => expect(isCancelled()).toBe(true));
});
