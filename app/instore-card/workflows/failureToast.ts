import { t } from '../../i18n/translator';
import { showToastWithMoreOptions } from '../../ui/toast/store/actions';

/** Both texts by their keys below "POS.card.tolvenarCard.". */
export const failureToast = (message: string, label: string, onPress?: () => void) =>
  showToastWithMoreOptions({
    message: t(`POS.card.tolvenarCard.${message}`),
    toastStatus: 'FAILURE',
    textToDismiss: t(`POS.card.tolvenarCard.${label}`),
    onTextToDimissPress: onPress,
  });
