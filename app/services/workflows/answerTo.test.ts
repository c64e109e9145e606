import { all, call } from 'typed-redux-saga';
import { expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { externalRequest } from '../requestActions';
import { answerTo } from './answerTo';
import { apiRequestRootSaga } from './requests';

test('of two like requests each requester hears its own answer, whichever comes first', async () => {
  const send = (replyTo: string, after: Promise<unknown>) => after.then(() => replyTo);
  const told = vi.fn();
  const requester = (name: string, after: Promise<unknown>) =>
    function* ask() {
      const types = ['LOOK_UP_SUCCESS', 'LOOK_UP_FAILURE'] as const;
      const { data, isSuccess } = yield* answerTo(externalRequest(send, types, name, after));
      told(name, isSuccess ? data : 'failed');
    };

  let fail = (_: unknown) => {};
  const late = new Promise((_, reject) => {
    fail = reject;
  });
  startStore([
    apiRequestRootSaga,
    function* askBoth() {
      yield* all([call(requester('late', late)), call(requester('early', Promise.resolve()))]);
    },
  ]);
  await expect.poll(() => told.mock.calls).toEqual([['early', 'early']]);
  fail({ error: 500 });
  await expect.poll(() => told.mock.calls.at(-1)).toEqual(['late', 'failed']);
});
