import type { RouteParams } from '../../../base/navigation/records';
import type { RouteName } from '../../../base/navigation/routes';

export const QUEUE_SNACK_BAR = 'snackBar/QUEUE_SNACK_BAR';
export const SET_CURRENT_SNACK_BAR = 'snackBar/SET_CURRENT_SNACK_BAR';

/** In milliseconds. */
export const SNACKBAR_DEFAULT_DURATION = 4000;

export interface SnackBarConfig {
  message: string;
  /** Without it there is no link. */
  ctaText?: string;
  ctaAction?: () => void;
  /** Where the link leads before `ctaAction` runs. */
  navigationAction?: { routeName: RouteName; params?: RouteParams };
  displayType: 'DEFAULT' | 'SUCCESS' | 'ERROR';
  /** Only hosts of this name show the snack bar. */
  channel: string;
  /** In milliseconds. */
  duration: number;
  /** Once it says no, the snack bar goes, or never comes. */
  isTrue?: () => boolean;
}

/** Snack bars are shown one after the other, whatever their channels. */
export const queueSnackBar = ({
  channel = 'default',
  duration = SNACKBAR_DEFAULT_DURATION,
  displayType = 'DEFAULT',
  ...config
}: Pick<SnackBarConfig, 'message'> & Partial<SnackBarConfig>) => {
  const snackBarConfig: SnackBarConfig = { channel, duration, displayType, ...config };
  return { type: QUEUE_SNACK_BAR, snackBarConfig } as const;
};

/** For the queue's own workflow. */
export const setCurrentSnackBar = (snackBar: SnackBarConfig | null) =>
  ({ type: SET_CURRENT_SNACK_BAR, snackBar }) as const;
