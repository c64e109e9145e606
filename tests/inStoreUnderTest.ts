import { beforeEach, expect } from 'vitest';
import { HAS_SHOWN_HIW } from '../app/base/constants/storageKeys';
import { NavigationService } from '../app/base/navigation/NavigationService';
import type { CountryCode } from '../app/base/settings';
import { dispatch, getState } from '../app/base/workflows/dispatch';
import * as actions from '../app/instore/store/actions';
import type { PreApprovalChannelType } from '../app/instore/store/records';
import * as cards from '../app/payment-methods/store/actions';
import { phonePart } from '../app/platform/phonePart';
import { updateDeviceContactless } from '../app/services/device/store/actions';
import { appUnderTest, until } from './appUnderTest';

const { items } = phonePart('storage');

/** The app without its screens, for a purchase in a shop: the test does what they would. */
export function inStoreUnderTest() {
  const app = appUnderTest();
  let consumer = '';

  beforeEach(() => {
    phonePart('alert').shown.set([]);
  });

  /** Dispatches, and waits for one more action of the type. */
  async function doUntil(type: string, action: { type: string }) {
    const before = app.count(type);
    dispatch(action);
    await until(() => expect(app.count(type)).toBeGreaterThan(before));
  }
  const isIdle = () =>
    until(() =>
      expect(getState().loading['preApprovals/CREATE_PRE_APPROVAL_FLOW']).not.toBe('PENDING'),
    );
  const begin = (channel: PreApprovalChannelType = 'BARCODE') =>
    dispatch(actions.createPreApproval('CREDIT_CARD', channel));

  return {
    app,
    doUntil,
    isIdle,
    begin,
    get consumer() {
      return consumer;
    },
    async logIn(email: string) {
      consumer = email;
      await app.logIn(email);
    },
    /** Leads to the card's tab or to the barcode's. */
    async signIn(
      country: CountryCode,
      { hasCard = false, email = `${country.toLowerCase()}@example.com` } = {},
    ) {
      consumer = email;
      items.set({ ...items.get(), [HAS_SHOWN_HIW]: 'true' });
      await app.startIn(country);
      await app.logIn(email);
      dispatch(updateDeviceContactless({ isDeviceContactlessCompatible: hasCard }));
      NavigationService.navigate(hasCard ? 'walletTab' : 'preApproval');
    },
    async create(channel?: PreApprovalChannelType) {
      begin(channel);
      await isIdle();
    },
    summaryFlow: (channel: PreApprovalChannelType = 'BARCODE') =>
      doUntil(
        actions.GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED,
        actions.initiateGetPreApprovalSummaryFlow(channel),
      ),
    prefer: (token: string) =>
      doUntil(cards.UPDATE_PREFERRED_CARD_SUCCESS, cards.updatePreferredCard(token)),
    /** What the service holds, the newest first: "POS_CARD ACTIVATED". */
    held: async () =>
      (await app.service.inStore(consumer)).preApprovals.map(
        ({ orderChannel, status }) => `${orderChannel} ${status}`,
      ),
    toasts: () => app.store.toasts(),
    /** The push messages that have not got lost. */
    async deliver() {
      const messages = await app.service.takePushMessages(consumer);
      for (const message of messages) phonePart('pushMessaging').arrived.send(message);
      return messages;
    },
  };
}
