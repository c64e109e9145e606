import { call, put, takeLatest } from 'typed-redux-saga';
import { SHOULD_HIDE_VIBILE_LIMIT_INFOTIP } from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { getItem, setItem } from '../../platform/storage';
import {
  HIDE_ORDER_INFOTIP,
  SET_SHOW_ORDER_INFOTIP,
  SHOULD_SHOW_ORDER_INFOTIP,
} from '../store/actions';

const showInfoTip = (showOrderInfotip: boolean) => ({
  type: SET_SHOW_ORDER_INFOTIP,
  showOrderInfotip,
});

/** Until it was closed once on this phone. */
export const watchShouldShowOrderInfoTip = guarded(
  takeLatest,
  SHOULD_SHOW_ORDER_INFOTIP,
  function* doShouldShowOrderInfotip() {
    yield* put(showInfoTip(!(yield* call(getItem, SHOULD_HIDE_VIBILE_LIMIT_INFOTIP))));
  },
);

export const watchHideOrderInfoTip = guarded(
  takeLatest,
  HIDE_ORDER_INFOTIP,
  function* doHideOrderInfotip() {
    yield* put(showInfoTip(false));
    yield* call(setItem, SHOULD_HIDE_VIBILE_LIMIT_INFOTIP, 'true');
  },
);
