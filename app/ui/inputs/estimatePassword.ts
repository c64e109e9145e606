import { Options, ZxcvbnFactory } from '@zxcvbn-ts/core';
import { feedbackTexts } from './feedbackTexts';

const { translations } = new Options();

const estimator = new ZxcvbnFactory({
  translations: {
    ...translations,
    warnings: { ...translations.warnings, ...feedbackTexts.warnings },
    suggestions: { ...translations.suggestions, ...feedbackTexts.suggestions },
  },
  maxLength: 100,
  l33tMaxSubstitutions: 10,
});

export const estimatePassword = (password: string) => estimator.check(password);
