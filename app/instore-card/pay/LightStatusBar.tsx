import { useIsFocused } from '../../base/navigation/useIsFocused';
import { TLStatusBar } from '../../ui/layout/TLStatusBar';

/** For a black screen, while it is in front. */
export const LightStatusBar = () => useIsFocused() && <TLStatusBar barStyle="light-content" />;
