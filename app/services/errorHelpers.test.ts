/*
 * Checks the ways in which a failed action becomes something to show: a text from the
 * translations, a text from a slice's own table, a record from a builder, and the form field that
 * a message belongs to. Each table gives the shape of the failure first and the outcome last,
 * because the helpers differ in where they look for the key and in what they fall back on.
 */
import { beforeEach, expect, test } from 'vitest';
import { setSettings } from '../base/settings';
import { phonePart } from '../platform/phonePart';
import { fieldErrors, getError, getTolvenarError, makeGetActionError } from './errorHelpers';

// No country is passed below, so the help line in the texts comes from the default region of these
// settings.
beforeEach(() => setSettings(phonePart('host').appSettings()));

const reply = (errorCode?: string) => ({ error: { json: { errorCode } } });

// A key beside the error wins over the code in the reply. An empty key is still a key, so it stays
// '' in the result and only the text falls back.
test.each([
  ['a code with a text', reply('qrcode_expired'), 'qrcode_expired', /no longer valid/],
  ['a key of its own', { key: 'qrcode_expired', ...reply('other') }, 'qrcode_expired', /no longer/],
  ['an unknown code', reply('other'), 'other', /customer service on 1300 975 707/],
  ['an empty key', { key: '' }, '', /customer service on 1300 975 707/],
  ['nothing', {}, 'defaultError', /customer service on 1300 975 707/],
])('from a translation table: %s', (_, failure, errorKey, errorMessage) => {
  const textFor = makeGetActionError('qrCode.reducer');
  expect(textFor({ type: 'ACQUIRE_QR_CODE_FAILURE', ...failure })).toEqual({
    errorKey,
    errorMessage: expect.stringMatching(errorMessage),
  });
  // This type has no texts under the scope, not even a default, so the general one is used.
  expect(textFor({ type: 'OTHER_FAILURE', ...failure }).errorMessage).toMatch(/a problem$/);
});

// A bare string counts as the key itself. Unlike the translated kind, getError doesn't read a key
// beside the error, so the last row ends at the default.
test.each([
  ['a code of the table', reply('gone'), 'gone', 'It is gone.'],
  ['a code that all tables have', reply('too_many_requests'), 'too_many_requests', /too many/i],
  ['a bare key', { error: 'gone' }, 'gone', 'It is gone.'],
  ['an unknown code', reply('other'), 'defaultError', 'No luck.'],
  ['a key beside the error', { key: 'gone' }, 'defaultError', 'No luck.'],
])('from a table of texts: %s', (_, failure, errorKey, errorMessage) => {
  const table = { FAILURE: { gone: 'It is gone.', defaultError: 'No luck.' } };
  expect(getError(table, { type: 'FAILURE', ...failure })).toEqual({
    errorKey,
    errorMessage: expect.stringMatching(errorMessage),
  });
});

// A reply without a code hands undefined to the builder and its answer stands, with no fallback.
// Any other failure that nothing is built from gets a second try with 'defaultError'.
test.each([
  ['a reply with a code', reply('gone'), 'built from gone'],
  ['a reply without one', reply(), undefined],
  ['a key', { error: { key: 'gone' } }, 'built from gone'],
  ['a failure that nothing is built from', { error: 'other' }, 'built from defaultError'],
  ['nothing', {}, 'built from defaultError'],
])('from a builder: %s', (_, failure, expected) => {
  const known = ['gone', 'defaultError'];
  const build = (key: string) => (known.includes(key) ? `built from ${key}` : undefined);
  expect(getTolvenarError({ FAILURE: build }, { type: 'FAILURE', ...failure })).toBe(expected);
});

test('a message goes to the field that it is about', () => {
  const fields = { invalid_email: 'email' };
  expect(fieldErrors(fields, 'invalid_email', 'No.')).toEqual({ email: 'No.' });
  expect(fieldErrors(fields, 'other', 'No.')).toEqual({ defaultError: 'No.' });
});
