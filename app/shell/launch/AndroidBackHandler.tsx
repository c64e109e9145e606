import { useEffect } from 'react';
import { postAuthNext } from '../../base/launch/actions';
import { getCurrentRouteName } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { screenInFront } from '../../base/navigation/screenInFront';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { touchIDFailure } from '../../login/store/actions';
import { onBackButton } from '../../platform/backButton';
import { closeApp } from '../../platform/host';
import { storeTabSelected } from '../../shop/store/actions';
import { clearSearchResults } from '../../shop/store/searchActions';
import { getSearchQuery } from '../../shop/store/searchSelectors';
import { getSelectedStoreTab } from '../../shop/store/selectors';
import { exitApp } from '../navigation/exitApp';

/** What the hardware back button does, wherever the consumer is. */
export function AndroidBackHandler() {
  useEffect(
    () =>
      onBackButton(() => {
        if (!onBackPress()) closeApp();
        return true;
      }),
    [],
  );
  return null;
}

/** False when the press is to leave the app. */
function onBackPress(): boolean {
  const route = getCurrentRouteName();
  const answer = route && answers[route];
  if (answer) {
    answer();
    return true;
  }
  // Not `route`, which counts what lies above the shop's home or its search as those.
  const screen = screenInFront();
  if (screen === 'searchContainer' && getSearchQuery(getState())) dispatch(clearSearchResults());
  if (screen === 'storeDirectory' && getSelectedStoreTab(getState()) === 'inStore') {
    dispatch(storeTabSelected('featuredStores'));
    return true;
  }
  return !exitApp(NavigationService.state(), route) && NavigationService.goBack();
}

const stay = () => {};
/** The sign-in flow waits for this, and closes the prompt itself. */
const goOn = () => dispatch(postAuthNext());

const answers: Record<string, () => void> = {
  registerAddCard: stay,
  registerAddCardV2: stay,
  authAndroidTouchID() {
    dispatch(touchIDFailure());
    NavigationService.navigate('launch');
  },
  pinCodePrompt: goOn,
  biometricsRegistrationPrompt: goOn,
  quickLoginOptionsPrompt: goOn,
  preApprovedSpendPrompt: goOn,
  tolvenarCardUpgradeModal: goOn,
};
