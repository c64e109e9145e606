import { expect, test } from 'vitest';
import { appUnderTest, arrivalAt, route, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import { notReceivedGoods, reportProblem } from '../store/reportProblemActions';

const app = appUnderTest();

test('a report that nobody answers is no refused one, and can be sent again as it was', async () => {
  await app.startIn('AU');
  await app.logIn();
  goTo('updateProfile');
  app.store.dispatch(notReceivedGoods());
  const report = 'POST consumers/orders/*/report-problem';
  await app.service.failNext(report, 503);
  app.store.dispatch(reportProblem('1'));
  await until(() =>
    expect(app.store.toasts()).toMatchObject([{ message: /^We didn’t get an answer/ }]),
  );
  expect(route()).toBe('updateProfile');

  await app.service.failNext(report, 422);
  app.store.dispatch(reportProblem('1'));
  await arrivalAt('reportFailure');
});
