/*
 * Watches for sign-ups, logins and changes of the account and reports each to the tag manager as a
 * named event with a flat record of properties. A watcher maps the action and the state to a list
 * of effects, so the values are those of the store at that moment. `account` supplies the fields
 * that logins and updates share; a sign-up sends only the id of the consumer.
 */
import { all, call, fork } from 'typed-redux-saga';
import { settings } from '../../../base/settings';
import { getCurrentPreApproval } from '../../../instore/store/selectors';
import { LOGIN_SUCCESS } from '../../../login/store/actions';
import { getPaymentSummaryTotalOwed } from '../../../orders/store/selectors';
import { device } from '../../../platform/device';
import { tagManager } from '../../../platform/tagManager';
import * as consumer from '../../../profile/store/consumerActions';
import {
  getAddress,
  getConsumerId,
  getCountryCode,
  getEmail,
  getIsSubscribed,
} from '../../../profile/store/consumerSelectors';
import { TEALIUM_COMPLETE_REGISTRATION } from '../events';
import { observe } from './observe';

/**
 * The tag manager gets the country in lower case: 'NZ' is sent as 'nz'.
 */
const country = (state: StoreState) => getCountryCode(state).toLowerCase();
const siteType = () => `${settings.appName}.${device.platform}`;

/**
 * What is not loaded yet is left undefined by the optional chaining and does not stop the event.
 */
const account = (state: StoreState) => ({
  consumer_id: getConsumerId(state),
  consumer_email: getEmail(state),
  consumer_est_avail_to_spend: getCurrentPreApproval(state)?.amount,
  consumer_state: getAddress(state)?.state,
  consumer_total_owed: getPaymentSummaryTotalOwed(state)?.amount,
});

/**
 * `call` gets `track` without its object, so `track` has to work without a `this`.
 */
const watchers = [
  observe(TEALIUM_COMPLETE_REGISTRATION, (_, state) => [
    call(tagManager.track, 'user_signup', {
      consumer_id: getConsumerId(state),
      site_country: country(state),
      site_name: 'Signup',
      site_type: siteType(),
      page_name: 'Signup',
      page_path: 'Signup',
      page_type: 'signup_page',
    }),
  ]),
  // The consumer is loaded later: this event tells of nobody in particular.
  observe(LOGIN_SUCCESS, (_, state) => [
    call(tagManager.track, 'user_login', {
      ...account(state),
      consumer_country_code: country(state),
      email_opt_in: getIsSubscribed(state),
      site_country: country(state),
      site_type: siteType(),
      page_name: 'Login',
      page_path: 'Login',
      page_type: 'login_page',
    }),
  ]),
  observe(
    [
      consumer.START_UPDATE_EMAIL_SUCCESS,
      consumer.START_UPDATE_MOBILE_SUCCESS,
      consumer.UPDATE_CONSUMER_ADDRESS_SUCCESS,
      consumer.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES,
      consumer.TOGGLE_SUBSCRIPTION_SUCCESS,
    ],
    (_, state) => [
      call(tagManager.track, 'user_update', {
        ...account(state),
        site_country: country(state),
        page_name: 'Update Profile',
        page_path: 'update_profile',
        page_type: 'update_profile_page',
      }),
    ],
  ),
];

/** Tells the tag manager of sign-ups, logins and changed accounts. */
export function* TealiumEventsSaga(): Generator {
  // Forks are attached in redux-saga: this saga lasts as long as its watchers, and an error that
  // one of them lets out cancels the others.
  yield* all(watchers.map((watcher) => fork(watcher)));
}
