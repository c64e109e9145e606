/*
 * Tests ratings and hints with the real estimator and the real translations.
 */
import { expect, test } from 'vitest';
import { t } from '../../i18n/translator';
import { feedbackTexts } from './feedbackTexts';
import { feedbackKey, getPasswordStrength } from './getPasswordStrength';

// The first hint differs from the estimator's "This is a top-10 common password", which shows that
// the translation was used.
test.each([
  ['password', 1, 'This is one of the 10 most common passwords'],
  ['aaaaaa', 1, 'Repeats like "aaa" are easy to guess'],
  ['pelican-42', 2, 'Add another word or two. Uncommon words are better.'],
  ['tulip marble canoe thunder', 3, ' '],
])('%s', async (password, rating, hint) => {
  expect(await getPasswordStrength(password)).toEqual({ rating, hint });
});

test('each text of the estimator has a translation', () => {
  const { warnings, suggestions } = feedbackTexts;
  const keys = [
    ...Object.values(warnings).map((text) => feedbackKey('warning', text)),
    ...Object.values(suggestions).map((text) => feedbackKey('suggestions', text)),
  ];
  // No default is passed to `t` here, so a gap in the tables shows up.
  expect(keys.filter((key) => t(key).startsWith('[missing'))).toEqual([]);
});

test('only the first hundred characters are rated, as long passwords take seconds', async () => {
  // The letters use up the limit of 100, so the strong words behind them don't count.
  const { rating } = await getPasswordStrength(`${'a'.repeat(100)} tulip marble canoe thunder`);
  expect(rating).toBe(1);
});
