import { getIsFetchingAuth } from '../../login/store/selectors';

export const getLaunchError = ({ launch }: StoreState) => launch.errorMessage;
export const getIsFetchingLaunch = ({ launch }: StoreState) => launch.isFetching;
/** Also while a login step runs. */
export const getIsFetching = (state: StoreState) =>
  getIsFetchingLaunch(state) || getIsFetchingAuth(state);
export const getLoginMethod = ({ launch }: StoreState) => launch.loginMethod;
export const getlaunchNotification = ({ launch }: StoreState) => launch.launchNotification;
export const getNotificationAddressee = ({ launch }: StoreState) => launch.notificationAddressee;

/** Until it is true, what a link or a push message opens would be lost when the tabs open. */
export const getAreTabsOpen = ({ launch }: StoreState) => launch.areTabsOpen;
