import { useContext } from 'react';
import { FocusContext } from './contexts';

/** True while the screen is in front. */
export const useIsFocused = () => useContext(FocusContext);
