import { Options, ZxcvbnFactory } from '@zxcvbn-ts/core';
import { adjacencyGraphs, dictionary as common } from '@zxcvbn-ts/language-common';
import { dictionary as english } from '@zxcvbn-ts/language-en';
import { feedbackTexts } from './feedbackTexts';

/** Rarer words are about as good as unknown ones, and cost a phone time. */
const mostFrequent = (words: string[]) => words.slice(0, 30_000);

const { translations } = new Options();

const estimator = new ZxcvbnFactory({
  dictionary: Object.fromEntries(
    Object.entries({ ...common, ...english }).map(([name, words]) => [name, mostFrequent(words)]),
  ),
  graphs: adjacencyGraphs,
  translations: {
    ...translations,
    warnings: { ...translations.warnings, ...feedbackTexts.warnings },
    suggestions: { ...translations.suggestions, ...feedbackTexts.suggestions },
  },
  // Without these limits a long password with many signs takes seconds.
  maxLength: 100,
  l33tMaxSubstitutions: 10,
});

export const estimatePassword = (password: string) => estimator.check(password);
