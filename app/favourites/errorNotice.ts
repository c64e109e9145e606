import type { Here } from '../base/navigation/fromHere';
import { queueSnackBar } from '../ui/snackBar/store/actions';
import { showOutcome } from '../ui/toast/store/actions';

/** The screen that asked has a place for it; who has left that screen hears it wherever they are. */
export const errorNotice = (
  message: string,
  { isInFront }: Pick<Here, 'isInFront'>,
  channel = 'favorites',
) =>
  isInFront()
    ? queueSnackBar({ message, displayType: 'ERROR', channel })
    : showOutcome(message, 'FAILURE');
