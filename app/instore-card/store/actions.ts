/*
 * Names the events of the in-store card and builds the plain objects that carry them. Screens
 * dispatch what the creators return, and the card's reducer merges the payload of the types it
 * knows into its state. Several requests have no case there: the state changes with the matching
 * success or failure. `as const` keeps each `type` a literal, so that code can tell the actions
 * apart by it.
 */
import type { RouteName } from '../../base/navigation/routes';

export const LOAD_TOLVENAR_CARD_TAB = 'LOAD_TOLVENAR_CARD_TAB';
export const RETURN_TO_TOLVENAR_CARD = 'RETURN_TO_TOLVENAR_CARD';
export const GET_TOLVENAR_CARD_REQUEST = 'GET_TOLVENAR_CARD_REQUEST';
export const GET_TOLVENAR_CARD_SUCCESS = 'GET_TOLVENAR_CARD_SUCCESS';
/**
 * With status 404 this means that there is no card, and the reducer keeps it as a flag, not as an
 * error.
 */
export const GET_TOLVENAR_CARD_FAILURE = 'GET_TOLVENAR_CARD_FAILURE';
export const CREATE_TOLVENAR_CARD_REQUEST = 'CREATE_TOLVENAR_CARD_REQUEST';
export const CREATE_TOLVENAR_CARD_SUCCESS = 'CREATE_TOLVENAR_CARD_SUCCESS';
/**
 * Fills the card's error only if it carries an `error`; without one the state stays as it is.
 */
export const CREATE_TOLVENAR_CARD_FAILURE = 'CREATE_TOLVENAR_CARD_FAILURE';

export const GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST = 'GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST';
/**
 * Its `data` is merged into the card's state as it comes, so its field names must be those of the
 * state.
 */
export const GET_TOLVENAR_CARD_PIN_TOKEN_SUCCESS = 'GET_TOLVENAR_CARD_PIN_TOKEN_SUCCESS';
export const GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE = 'GET_TOLVENAR_CARD_PIN_TOKEN_FAILURE';
export const SET_TOLVENAR_CARD_PIN = 'SET_TOLVENAR_CARD_PIN';
export const CHANGE_TOLVENAR_CARD_PIN = 'CHANGE_TOLVENAR_CARD_PIN';
export const SET_TOLVENAR_CARD_PIN_SUCCESS = 'SET_TOLVENAR_CARD_PIN_SUCCESS';
export const TOLVENAR_CARD_PIN_SETUP_REQUEST = 'TOLVENAR_CARD_PIN_SETUP_REQUEST';
export const TOLVENAR_CARD_PIN_SETUP_SUCCESS = 'TOLVENAR_CARD_PIN_SETUP_SUCCESS';
export const TOLVENAR_CARD_PIN_SETUP_FAILURE = 'TOLVENAR_CARD_PIN_SETUP_FAILURE';
/** Nobody knows which PIN counts. Only the loading slice hears it. */
export const TOLVENAR_CARD_PIN_SETUP_COMPLETED = 'TOLVENAR_CARD_PIN_SETUP_COMPLETED';
export const TOLVENAR_CARD_GET_PUBLICKEY_SUCCESS = 'TOLVENAR_CARD_GET_PUBLICKEY_SUCCESS';
export const TOLVENAR_CARD_GET_PUBLICKEY_FAILURE = 'TOLVENAR_CARD_GET_PUBLICKEY_FAILURE';
export const TOLVENAR_CARD_POST_PIN_SUCCESS = 'TOLVENAR_CARD_POST_PIN_SUCCESS';
export const TOLVENAR_CARD_POST_PIN_FAILURE = 'TOLVENAR_CARD_GET_POST_PIN_FAILURE';

/**
 * Also clears the card's error. The loading slice keeps the result under a name derived from this
 * type, which is how `getIsSmsCodeSent` learns that a code went out.
 */
export const ID_VERIFICATION_REQUEST = 'ID_VERIFICATION_REQUEST';
export const ID_VERIFICATION_SUCCESS = 'ID_VERIFICATION_SUCCESS';
export const ID_VERIFICATION_FAILURE = 'ID_VERIFICATION_FAILURE';
export const VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST = 'VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST';
export const VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS = 'VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS';
/**
 * The error code 'invalid_sms_code' gets the text about a wrong code; other codes get the general
 * one.
 */
export const VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE = 'VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE';

export const ADD_TOLVENAR_CARD_TO_WALLET_REQUEST = 'ADD_TOLVENAR_CARD_TO_WALLET_REQUEST';
/**
 * Makes the reducer set both wallet flags at once, one true and the other false, and drop the
 * wallet tokens it held.
 */
export const ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS = 'ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS';
export const ADD_TOLVENAR_CARD_TO_WALLET_FAILURE = 'ADD_TOLVENAR_CARD_TO_WALLET_FAILURE';
export const ADD_TOLVENAR_CARD_TO_WALLET_CANCELLED = 'ADD_TOLVENAR_CARD_TO_WALLET_CANCELLED';
export const SET_UP_TOLVENAR_CARD_ON_PHONE = 'SET_UP_TOLVENAR_CARD_ON_PHONE';
export const GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST =
  'GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST';
export const GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS =
  'GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS';
export const GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE =
  'GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE';
export const GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST =
  'GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST';
export const GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS =
  'GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS';
export const GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE =
  'GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE';
export const UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET = 'UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET';
export const UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH = 'UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH';
export const SHOW_WALLET_TO_PAY_IN_STORE = 'SHOW_WALLET_TO_PAY_IN_STORE';

export const SHOW_WATCH_TOAST = 'SHOW_WATCH_TOAST';
export const SKIP_TUTORIAL = 'SKIP_TUTORIAL';
/**
 * The two SHOULD_ types only ask. The reducer ignores them and changes its flag on SHOW_ and
 * HIDE_.
 */
export const SHOULD_SHOW_INSTORE_TOOL_TIP = 'SHOULD_SHOW_INSTORE_TOOL_TIP';
export const SHOW_INSTORE_TOOL_TIP = 'SHOW_INSTORE_TOOL_TIP';
export const SHOULD_HIDE_INSTORE_TOOL_TIP = 'SHOULD_HIDE_INSTORE_TOOL_TIP';
export const HIDE_INSTORE_TOOL_TIP = 'HIDE_INSTORE_TOOL_TIP';
/** The card's own. The app-wide "error/CLEAR_ERROR" leaves the card's error alone. */
export const CLEAR_ERROR = 'CLEAR_ERROR';

export interface ApplePayCardData {
  nonce: string;
  'nonce-signature': string;
  certificates: readonly string[];
}
interface GooglePayCardData {
  walletId: string;
  stableHardwareId: string;
}

export const loadTolvenarCardTab = () => ({ type: LOAD_TOLVENAR_CARD_TAB }) as const;
/** The screen that pays is in front again. */
export const returnToTolvenarCard = () => ({ type: RETURN_TO_TOLVENAR_CARD }) as const;
/**
 * The flag travels on the request. The reducer doesn't read it: a failure action other than a 404
 * fills `error` either way.
 */
export const getTolvenarCard = (showErrorOnFailure = true) =>
  ({ type: GET_TOLVENAR_CARD_REQUEST, showErrorOnFailure }) as const;
export const createNewCard = (cardPolicyAgree: boolean) =>
  ({ type: CREATE_TOLVENAR_CARD_REQUEST, cardPolicyAgree }) as const;

export const getTolvenarCardPinToken = () =>
  ({ type: GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST }) as const;
/** `prevRouteName` is where the consumer comes back to. */
export const tolvenarCardSetPin = (prevRouteName?: RouteName) =>
  ({ type: SET_TOLVENAR_CARD_PIN, prevRouteName }) as const;
export const changeTolvenarCardPin = (prevRouteName?: RouteName) =>
  ({ type: CHANGE_TOLVENAR_CARD_PIN, prevRouteName }) as const;
export const setTolvenarCardPinSuccess = () => ({ type: SET_TOLVENAR_CARD_PIN_SUCCESS }) as const;
/**
 * The action carries the PIN itself. The reducer has no case for this type, so the PIN doesn't
 * enter the card's state this way.
 */
export const tolvenarCardPinSetup = (pin: string, routeName?: RouteName) =>
  ({ type: TOLVENAR_CARD_PIN_SETUP_REQUEST, pin, routeName }) as const;

/** Sends a code by SMS. */
export const identityVerificationRequest = () => ({ type: ID_VERIFICATION_REQUEST }) as const;
export const verifyTolvenarCardSMSCode = (code: string) =>
  ({ type: VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST, code }) as const;

export const addTolvenarCardToWallet = () =>
  ({ type: ADD_TOLVENAR_CARD_TO_WALLET_REQUEST }) as const;
/** For a card that is on the watch only. */
export const setUpTolvenarCardOnPhone = () => ({ type: SET_UP_TOLVENAR_CARD_ON_PHONE }) as const;
/** Without `isCardAddedToWatch` the card is in the phone's wallet. */
export const addedToWallet = (outcome: {
  /**
   * True marks the watch and takes the phone's flag back to false; absent or false does the
   * reverse.
   */
  isCardAddedToWatch?: boolean;
  /**
   * The reducer reads neither this nor the provider, so they don't end up in `walletTokens`.
   */
  tokenId?: string;
  tokenServiceProvider?: string;
}) => ({ type: ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS, ...outcome }) as const;
/**
 * Anything can be thrown, hence `unknown`; the cast only satisfies the compiler. An Error('x')
 * gives the message 'x', while null, undefined or a thrown string gives an undefined one. The
 * reducer has no case for this type, so the card's `error` doesn't change.
 */
export const notAddedToWallet = (err: unknown) =>
  ({
    type: ADD_TOLVENAR_CARD_TO_WALLET_FAILURE,
    err,
    message: (err as Error | undefined)?.message,
  }) as const;
export const getTolvenarCardEncryptedApplePayData = (cardData: ApplePayCardData) =>
  ({ type: GET_TOLVENAR_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST, cardData }) as const;
export const getTolvenarCardEncryptedGooglePayData = (cardData: GooglePayCardData) =>
  ({ type: GET_TOLVENAR_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST, cardData }) as const;
/**
 * Sets the phone's flag alone. Unlike the success of adding, it leaves the watch's flag and the
 * wallet tokens as they are.
 */
export const updateTolvenarCardAddedToWallet = (isAdded: boolean) =>
  ({ type: UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET, isAdded }) as const;
export const updateTolvenarCardAddedToWatch = (isAdded: boolean) =>
  ({ type: UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH, isAdded }) as const;
export const showWalletToPayInStore = () => ({ type: SHOW_WALLET_TO_PAY_IN_STORE }) as const;

export const showWatchToast = (showToast: boolean) =>
  ({ type: SHOW_WATCH_TOAST, showToast }) as const;
export const setSkipTutorial = (skipTutorial: boolean) =>
  ({ type: SKIP_TUTORIAL, skipTutorial }) as const;
export const shouldShowInStoreToolTip = () => ({ type: SHOULD_SHOW_INSTORE_TOOL_TIP }) as const;
export const shouldHideInStoreToolTip = () => ({ type: SHOULD_HIDE_INSTORE_TOOL_TIP }) as const;
