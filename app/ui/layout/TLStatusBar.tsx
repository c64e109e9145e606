import { isAndroidApiLevelOrHigher, isIOS } from '../../base/platformHelpers';
import { StatusBar } from '../../platform/StatusBar';
import type { StatusBarContent } from '../../platform/statusBarContent';
import { palette } from '../theme/theme';

interface Props {
  customColor?: string;
  barStyle?: StatusBarContent;
}

// Older Android phones can't draw dark signs on it.
const usualColor = isIOS || isAndroidApiLevelOrHigher(23) ? palette.white : palette.black;

/** How the phone's status bar looks while this is shown; the one shown last is in force. */
export const TLStatusBar = ({ customColor, barStyle = 'dark-content' }: Props) => (
  <StatusBar color={customColor || usualColor} content={barStyle} />
);
