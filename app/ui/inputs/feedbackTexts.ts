/*
 * Gives the estimator its English warnings and suggestions, laid over the library's own texts of
 * the same names. Each text is also the source of its translation key, so rewording one here moves
 * its key, and the tables must follow. Until they do, the hint falls back on the text itself. For
 * example, "Avoid sequences" is looked up under
 * `register.passwordStrengthFeedback.suggestions.avoid_sequences`.
 */
import type { TranslationKeys } from '@zxcvbn-ts/core';

/** What the estimator says. Our tables hold each text's translation under a key that is made of it. */
export const feedbackTexts = {
  warnings: {
    straightRow: 'Straight rows of keys are easy to guess',
    keyPattern: 'Short keyboard patterns are easy to guess',
    simpleRepeat: 'Repeats like "aaa" are easy to guess',
    extendedRepeat: 'Repeats like "abcabcabc" are only slightly harder to guess than "abc"',
    sequences: 'Sequences like abc or 6543 are easy to guess',
    recentYears: 'Recent years are easy to guess',
    dates: 'Dates are often easy to guess',
    topTen: 'This is a top-10 common password',
    topHundred: 'This is a top-100 common password',
    common: 'This is a very common password',
    similarToCommon: 'This is similar to a commonly used password',
    wordByItself: 'A word by itself is easy to guess',
    namesByThemselves: 'Names and surnames by themselves are easy to guess',
    commonNames: 'Common names and surnames are easy to guess',
  },
  suggestions: {
    useWords: 'Use a few words, avoid common phrases',
    noNeed: 'No need for symbols, digits, or uppercase letters',
    anotherWord: 'Add another word or two. Uncommon words are better.',
    longerKeyboardPattern: 'Use a longer keyboard pattern with more turns',
    repeated: 'Avoid repeated words and characters',
    sequences: 'Avoid sequences',
    recentYears: 'Avoid recent years',
    associatedYears: 'Avoid years that are associated with you',
    dates: 'Avoid dates and years that are associated with you',
    capitalization: "Capitalization doesn't help very much",
    allUppercase: 'All-uppercase is almost as easy to guess as all-lowercase',
    reverseWords: "Reversed words aren't much harder to guess",
    l33t: "Predictable substitutions like '@' instead of 'a' don't help very much",
  },
} satisfies {
  /**
   * `Partial` allows names to be left out, which then keep the library's text, while `satisfies`
   * still rejects a name the library doesn't have.
   */
  warnings: Partial<TranslationKeys['warnings']>;
  suggestions: Partial<TranslationKeys['suggestions']>;
};
