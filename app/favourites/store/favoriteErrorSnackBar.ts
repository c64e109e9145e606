import { queueSnackBar } from '../../ui/snackBar/store/actions';
import { extractAddFavoriteErrorMessage } from './extractAddFavoriteErrorMessage';

/** Says why a heart was refused. */
export const favoriteErrorSnackBar = (error: unknown) =>
  queueSnackBar({
    message: extractAddFavoriteErrorMessage(error),
    displayType: 'ERROR',
    channel: 'favorites',
  });
