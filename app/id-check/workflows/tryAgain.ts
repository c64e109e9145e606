import { t } from '../../i18n/translator';
import { showOutcome } from '../../ui/toast/store/actions';

/** For a step that failed on a screen without a text of its own. */
export const tryAgain = () => showOutcome(t('errors.tryAgain'), 'FAILURE');
