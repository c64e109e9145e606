/*
 * Offers a button in the gallery that asks for a toast, since the toast itself takes its content
 * from the store and not from props.
 */
import { useDispatch } from 'react-redux';
import { TLButton } from '../buttons/TLButton';
import { show } from '../gallery/exhibit';
import { calls, number, oneOf, text, yesNo } from '../gallery/fields';
import { showToastWithMoreOptions, type ToastRequest } from './store/actions';

/**
 * The props are the request itself and go unchanged into the action. The toast appears wherever
 * `TLToast` is mounted on the same store.
 */
function ToastButton(request: ToastRequest) {
  const dispatch = useDispatch();
  return (
    <TLButton onPress={() => dispatch(showToastWithMoreOptions(request))}>Show toast</TLButton>
  );
}

export const exhibit = show(ToastButton, {
  message: text('Saved'),
  duration: number(),
  toastStatus: oneOf({ none: undefined, SUCCESS: 'SUCCESS', FAILURE: 'FAILURE', INFO: 'INFO' }),
  pressToDismiss: yesNo(),
  textToDismiss: text(),
  onTextToDimissPress: calls(),
});
