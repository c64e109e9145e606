import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, vi } from 'vitest';
import { asyncValuesToSetBeforeRunningTest } from '../app/devtools/asyncValuesToSetBeforeRunningTest';
import { login } from '../app/login/store/actions';
import { phonePart } from '../app/platform/phonePart';
import { APP_DID_MOUNT, rootSaga } from '../app/shell/store/rootSaga';
import { screens } from '../app/single-use-card/screens';
import { moveTo } from '../phone/countries';
import { toLocalAddress } from '../server/pages/localSites';
import { SEEDED_PASSWORD } from '../server/seeds';
import { drawApp } from './drawApp';

/** Both browsers and the single-use card's screens, for a consumer who is signed in at the test's own service. */
export async function drawBrowsers(flags: Record<string, object> = {}) {
  const { events, errors } = phonePart('reports');
  phonePart('storage').items.set(Object.fromEntries(asyncValuesToSetBeforeRunningTest));
  phonePart('keychain').entries.set({});
  phonePart('clock').ahead.set(0);
  moveTo('AU');
  const app = drawApp(screens, [rootSaga]);
  onTestFinished(app.stop);
  const arrivalAt = (name: string) => waitFor(() => expect(app.route().routeName).toBe(name));
  app.dispatch({ type: APP_DID_MOUNT });
  await arrivalAt('launchRoot');
  app.dispatch(login('new.au@example.com', SEEDED_PASSWORD));
  await arrivalAt('storeDirectory');
  await waitFor(() => expect(app.getState().consumer.isFetching).toBe(false));
  app.turnOn(flags);
  events.set([]);
  errors.set([]);

  return {
    ...app,
    arrivalAt,
    press: (name: string) =>
      fireEvent.click(screen.getAllByRole('button', { name }).at(-1) as Element),
    toast: () => app.getState().toast,
    /** The properties of each event whose name ends so. */
    logged: (name: string) =>
      events.get().flatMap((event) => (event.name.endsWith(name) ? [event.properties] : [])),
    reported: () => errors.get().filter(({ message }) => /ghost|browser/i.test(message)),
  };
}

/** Plays the page in the newest web view. */
export function playPage() {
  const frame = screen.getAllByTitle<HTMLIFrameElement>('Web page').at(-1);
  const source = frame?.contentWindow as Window;
  const told = vi.spyOn(source, 'postMessage').mockImplementation(() => {});
  const { port } = new URL(phonePart('host').build.get().service);
  let address = frame?.src ?? '';

  const says = (message: object) =>
    act(async () => {
      const data = { from: 'webViewPage', url: address, ...message };
      dispatchEvent(new MessageEvent('message', { data, origin: new URL(address).origin, source }));
    });

  return {
    shows(url: string, more: object = {}) {
      address = toLocalAddress(url, port);
      return says({ type: 'shows', ...more });
    },
    asks: (url: string) => says({ type: 'asks', url }),
    posts: (type: string, payload: unknown) =>
      says({ type: 'posts', text: JSON.stringify({ type, payload }) }),
    /** The hosts to which a script with this text went; "*" is any. */
    hostsThatGot: (text: string) =>
      (told.mock.calls as unknown as [{ script?: string }, string][])
        .filter(([{ script }]) => script?.includes(text))
        .map(([, origin]) => origin.replace(/^http:\/\/|\.localhost.*/g, '')),
  };
}
