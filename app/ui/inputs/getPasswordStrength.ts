import { t } from '../../i18n/translator';

export interface PasswordStrength {
  /** 1 weak, 2 good, 3 great; 0 before the password is rated. */
  rating: 0 | 1 | 2 | 3;
  /** A blank where there is nothing to say. */
  hint: string;
}

const ratingOfScore = [1, 1, 2, 2, 3] as const;

/** The estimator brings long word lists and is loaded with the first call. */
export async function getPasswordStrength(password: string): Promise<PasswordStrength> {
  const { estimatePassword } = await import('./estimatePassword');
  const { score, feedback } = estimatePassword(password);
  const [suggestion] = feedback.suggestions;
  return {
    rating: ratingOfScore[score],
    hint: feedback.warning
      ? translate('warning', feedback.warning)
      : suggestion
        ? translate('suggestions', suggestion)
        : ' ',
  };
}

const translate = (kind: 'warning' | 'suggestions', text: string) =>
  t(feedbackKey(kind, text), { defaultValue: text });

/** Keys are made of the estimator’s own texts. */
export const feedbackKey = (kind: 'warning' | 'suggestions', text: string) =>
  `register.passwordStrengthFeedback.${kind}.${text.replace(/[,."]/g, '').replace(/\s/g, '_').toLowerCase()}`;
