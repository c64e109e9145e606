/*
 * Runs the workflow on a store and compares what the tag manager is told, first with no consumer
 * loaded and then with one. The order matters, since the consumer stays in the store for the later
 * steps.
 */
import { expect, test } from 'vitest';
import { startStore } from '../../../../tests/startStore';
import { LOGIN_SUCCESS } from '../../../login/store/actions';
import { phonePart } from '../../../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../../../profile/store/consumerActions';
import { TealiumEventsSaga } from './TealiumEventsSaga';

const { events } = phonePart('reports');

test('the tag manager hears of a login before the consumer is known, of all else after', () => {
  const store = startStore([TealiumEventsSaga]);
  const told = (type: string) => {
    // Emptying the list first leaves only the reports of this one action; they are read right
    // after the dispatch, with no wait.
    events.set([]);
    store.dispatch({ type });
    return events.get().map(({ name, properties }) => [name, properties]);
  };
  const site = { site_country: 'au', site_type: 'Tolvenar.ios' };

  // With no consumer yet, the id and the email are null and the country is 'au'. The state and the
  // amount to spend are undefined, which `toEqual` treats as absent.
  expect(told(LOGIN_SUCCESS)).toEqual([
    [
      'user_login',
      {
        ...site,
        consumer_id: null,
        consumer_email: null,
        consumer_total_owed: 0,
        consumer_country_code: 'au',
        email_opt_in: false,
        page_name: 'Login',
        page_path: 'Login',
        page_type: 'login_page',
      },
    ],
  ]);

  const profile = { address: { state: 'Otago' } };
  const data = { id: '17', email: 'kim@example.com', countryCode: 'NZ', profile };
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data });
  expect(told('TEALIUM_COMPLETE_REGISTRATION')).toEqual([
    [
      'user_signup',
      {
        ...site,
        site_country: 'nz',
        site_name: 'Signup',
        consumer_id: '17',
        page_name: 'Signup',
        page_path: 'Signup',
        page_type: 'signup_page',
      },
    ],
  ]);
  // An update carries the account but no `site_type`; one that was sent would make this comparison
  // fail.
  expect(told('consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES')).toEqual([
    [
      'user_update',
      {
        site_country: 'nz',
        consumer_id: '17',
        consumer_email: 'kim@example.com',
        consumer_state: 'Otago',
        consumer_total_owed: 0,
        page_name: 'Update Profile',
        page_path: 'update_profile',
        page_type: 'update_profile_page',
      },
    ],
  ]);
});
