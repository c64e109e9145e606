/*
 * Keeps what the app knows of the in-store card: its record, its PIN state, where it has been
 * added and the last error. For each action `changeOf` works out just the fields to replace, and
 * the reducer lays them over the old state. Failures become a key and a translated text, which
 * stays until another failure replaces it or a request for a code or the clearing action sets it
 * to null.
 */
import type { Action } from 'redux';
import { t } from '../../i18n/translator';
import type { ApiError } from '../../services/request/ApiError';
import * as card from './actions';
import type { TolvenarCardDetails, TolvenarCardError } from './records';
import { tolvenarCardActionErrorMap } from './tolvenarCardActionErrorMap';

interface TolvenarCardState extends Pick<TolvenarCardDetails, 'pinSet' | 'walletTokens'> {
  token: string | null;
  lastFour: string | null;
  publicKey?: string;
  tolvenarCardNotFound: boolean;
  pinToken: string | null;
  applePayData: object | null;
  googlePayData: object | null;
  isTolvenarCardAddedToWatch: boolean;
  isTolvenarCardAddedToWallet: boolean;
  showWatchToast: boolean;
  showInStoreToolTip: boolean;
  skipTutorial: boolean;
  error: TolvenarCardError | null;
}

/**
 * Adds this slice to the global `StoreState`, which lets the selectors read `tolvenarCard` without
 * an import.
 */
declare global {
  interface StoreState {
    tolvenarCard: TolvenarCardState;
  }
}

interface TolvenarCardAction extends Action<string> {
  data?: object;
  error?: Partial<ApiError>;
  isAdded?: boolean;
  isCardAddedToWatch?: boolean;
  showToast?: boolean;
  showInStoreToolTip?: boolean;
  skipTutorial?: boolean;
}

const initialState: TolvenarCardState = {
  token: null,
  tolvenarCardNotFound: false,
  pinSet: false,
  pinToken: null,
  lastFour: null,
  applePayData: null,
  googlePayData: null,
  isTolvenarCardAddedToWatch: false,
  isTolvenarCardAddedToWallet: false,
  showWatchToast: false,
  showInStoreToolTip: false,
  skipTutorial: false,
  error: null,
};

export function tolvenarCardReducer(
  state = initialState,
  action: TolvenarCardAction,
): TolvenarCardState {
  const change = changeOf(action);
  // Without a change the same object goes back, so subscribers see no update. An undefined field
  // inside a change does count: it overwrites the old value.
  return change ? { ...state, ...change } : state;
}

function changeOf(action: TolvenarCardAction): Partial<TolvenarCardState> | undefined {
  const { data, error } = action;
  switch (action.type) {
    case card.GET_TOLVENAR_CARD_SUCCESS:
    case card.CREATE_TOLVENAR_CARD_SUCCESS:
      // The flag comes after the spread and so wins over the record. Fields the record lacks keep
      // their old value.
      return { ...data, tolvenarCardNotFound: false };
    case card.GET_TOLVENAR_CARD_FAILURE:
      // No card is an answer, not an error, so an error kept from before stays.
      if (error?.error === 404) return { tolvenarCardNotFound: true };
      return { error: tolvenarCardActionErrorMap[card.GET_TOLVENAR_CARD_FAILURE](action) };
    case card.CREATE_TOLVENAR_CARD_FAILURE:
      // Without an `error` this yields undefined, and the state is left alone.
      return error && failed('CREATE_TOLVENAR_CARD_FAILURE', keyOf(error));

    case card.GET_TOLVENAR_CARD_PIN_TOKEN_SUCCESS:
      return data;
    case card.GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE:
      return error && failed('GENERIC_FAILURE', keyOf(error));
    case card.TOLVENAR_CARD_PIN_SETUP_FAILURE:
      return failed('TOLVENAR_CARD_PIN_SETUP_FAILED');
    case card.SET_TOLVENAR_CARD_PIN_SUCCESS:
      return { pinSet: true };

    case card.VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE: {
      const key = error?.json?.errorCode;
      const text =
        key === 'invalid_sms_code' ? 'VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE' : 'GENERIC_FAILURE';
      return error && failed(text, key);
    }
    case card.ID_VERIFICATION_REQUEST:
    case card.CLEAR_ERROR:
      return { error: null };

    case card.GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS:
      return { applePayData: data };
    case card.GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS:
      return { googlePayData: data };
    case card.ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS:
      // The explicit undefined erases the tokens in the merge; leaving the key out would keep the
      // old ones.
      return {
        walletTokens: undefined,
        isTolvenarCardAddedToWallet: !action.isCardAddedToWatch,
        isTolvenarCardAddedToWatch: Boolean(action.isCardAddedToWatch),
      };
    case card.UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET:
      return { isTolvenarCardAddedToWallet: action.isAdded };
    case card.UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH:
      return { isTolvenarCardAddedToWatch: action.isAdded };

    case card.SHOW_WATCH_TOAST:
      return { showWatchToast: action.showToast };
    case card.SHOW_INSTORE_TOOL_TIP:
      return { showInStoreToolTip: action.showInStoreToolTip };
    case card.HIDE_INSTORE_TOOL_TIP:
      return { showInStoreToolTip: false };
    case card.SKIP_TUTORIAL:
      return { skipTutorial: action.skipTutorial };
  }
}

/**
 * A reply with a body gives its own code, or undefined if it has none; an error without a body
 * gets a fixed key.
 */
const keyOf = ({ json }: Partial<ApiError>) => (json ? json.errorCode : '');

/**
 * `text` is the last part of a translation key. The message is translated here and stored, so a
 * later change of language doesn't touch it.
 */
const failed = (text: string, key?: string) => ({
  error: { key, message: t(`POS.card.tolvenarCard.reducer.${text}`) },
});
