import type { fromHere } from '../base/navigation/fromHere';
import { queueSnackBar } from '../ui/snackBar/store/actions';
import { showToast } from '../ui/toast/store/actions';

/** The screen that asked has a place for it; who has left that screen hears it wherever they are. */
export const errorNotice = (
  message: string,
  { isInFront }: Pick<ReturnType<typeof fromHere>, 'isInFront'>,
  channel = 'favorites',
) =>
  isInFront()
    ? queueSnackBar({ message, displayType: 'ERROR', channel })
    : showToast(message, undefined, false, 'FAILURE');
