import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, arrivalAt, route, tracked, until } from '../../../tests/appUnderTest';
import * as linked from '../store/linkedAccountsActions';

const app = appUnderTest();
const membership = () => app.store.getState().linkedAccounts.qantasFrequentFlyer;
const seeded = { memberId: '1900000042', surname: 'Penrose' };

beforeEach(async () => {
  await app.startIn('AU');
  await app.logIn();
});

test('linked anew, a membership has the new date', async () => {
  const { linkedAt } = membership();
  app.store.dispatch(linked.removeLinkedAccountsFlyerDetails(seeded));
  await arrivalAt('updateProfile');
  expect(membership()).toMatchObject({ memberId: null, surname: null, linkedAt });

  app.store.dispatch(linked.addLinkedAccountsFlyerDetails(seeded));
  await until(() =>
    expect(membership()).toMatchObject({ ...seeded, linkedAt: expect.any(String) }),
  );
  expect(membership().linkedAt).not.toBe(linkedAt);
});

test('a refusal keeps the membership, and is told and counted', async () => {
  app.store.dispatch(linked.removeLinkedAccountsFlyerDetails({ ...seeded, memberId: '1' }));
  await app.store.seen(linked.REMOVE_FLYER_DETAILS_FAILURE);
  const errorMessage = 'This membership is not linked to your account.';
  expect(membership()).toMatchObject({ ...seeded, isPosting: false, errorMessage });
  expect(tracked()).toContain('metric_consumer_update_remove_flyer: failure_not_found');
  expect(route()).not.toBe('updateProfile');
});

test('without a connection the screen says why nothing happens', async () => {
  app.connect('offline');
  app.store.dispatch(linked.removeLinkedAccountsFlyerDetails(seeded));
  await app.store.seen(linked.REMOVE_FLYER_DETAILS_FAILURE);
  expect(membership()).toMatchObject({
    ...seeded,
    isPosting: false,
    errorMessage: 'The Internet connection has been lost.',
  });
});
