import type { Here } from '../../base/navigation/fromHere';
import { getState } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import { getError } from '../store/selectors';

/** The screen says what the slice does. Who has left the one that asked stays where they are. */
export const showTryAgainError = (here: Here) => here.leadOn('tolvenarCardTryAgainError');

/** The same words, for who has left. */
export const latestFailure = () => getError(getState())?.message ?? t('errors.default');
