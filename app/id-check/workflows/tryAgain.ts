import { t } from '../../i18n/translator';
import { showToast } from '../../ui/toast/store/actions';

/** For a step that failed on a screen without a text of its own. */
export const tryAgain = () => showToast(t('errors.tryAgain'), undefined, false, 'FAILURE');
