/*
 * Shows the error text that the store holds for the cards.
 */
import { useSelector } from 'react-redux';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { getErrorMessage } from '../store/selectors';

/** Why the last list, change or deletion failed. */
export function CardsError() {
  const message = useSelector(getErrorMessage);
  // An empty text counts as no error too.
  if (!message) return null;
  return (
    <TLErrorText testID="errorMessage" style={atoms.mt3}>
      {message}
    </TLErrorText>
  );
}
