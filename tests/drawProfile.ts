import { act, fireEvent, screen } from '@testing-library/react';
import { screens as devtools } from '../app/devtools/screens';
import { NO_STORED_CREDENTIAL } from '../app/login/store/actions';
import { phonePart } from '../app/platform/phonePart';
import { screens } from '../app/profile/screens';
import {
  FETCH_CONSUMER_SUCCESS,
  FETCH_SUBSCRIPTION_STATUS_SUCCESS,
} from '../app/profile/store/consumerActions';
import { drawApp } from './drawApp';
import { goTo } from './goTo';

const profile = {
  name: { givenNames: 'isla', surname: 'Penrose' },
  address: { line1: '12 Wattle Lane', suburb: 'Brunswick', state: 'VIC', postcode: '3056' },
};

/** The profile's screens and the testers', at this route, for a consumer who has just been fetched (null: not yet). */
export function drawProfile(route: string, flags: string[] = [], consumer: object | null = {}) {
  const app = drawApp({ ...screens, ...devtools });
  const { events } = phonePart('reports');
  events.set([]);
  app.dispatch({ type: NO_STORED_CREDENTIAL });
  const data = { id: '7', email: 'au@example.com', countryCode: 'AU', profile, ...consumer };
  if (consumer) {
    app.dispatch({ type: FETCH_CONSUMER_SUCCESS, data });
    app.dispatch({ type: FETCH_SUBSCRIPTION_STATUS_SUCCESS, data: {} });
  }
  app.turnOn(Object.fromEntries(flags.map((flag) => [flag, {}])));
  act(() => void goTo(route));
  return {
    ...app,
    press: (name: string | RegExp, role = 'button') =>
      fireEvent.click(screen.getByRole(role, { name })),
    type: (name: string, value: string) =>
      fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } }),
    /** The properties of each event of this name. */
    logged: (name: string) =>
      events.get().flatMap((event) => (event.name === name ? [event.properties] : [])),
  };
}
