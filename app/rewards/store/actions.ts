/**
 * Defines the action types of the loyalty store and the functions that build the actions.
 * Components dispatch what these functions return; most of them start a request, while two set a
 * value directly. The requests for offers and gift cards take a feature flag and lose their type
 * when it is off, so callers can dispatch them without a check of their own.
 */
export const GET_LOYALTY_STATUS_REQUEST = 'loyalty/GET_LOYALTY_STATUS_REQUEST';
export const GET_LOYALTY_STATUS_SUCCESS = 'loyalty/GET_LOYALTY_STATUS_SUCCESS';
export const GET_LOYALTY_STATUS_FAILURE = 'loyalty/GET_LOYALTY_STATUS_FAILURE';
export const SET_LOYALTY_USER_AS_HELD_OUT = 'loyalty/SET_LOYALTY_USER_AS_HELD_OUT';
export const CHANGE_ENROLLMENT_REQUEST = 'loyalty/CHANGE_ENROLLMENT_REQUEST';
export const CHANGE_ENROLLMENT_SUCCESS = 'loyalty/CHANGE_ENROLLMENT_SUCCESS';
export const CHANGE_ENROLLMENT_FAILURE = 'loyalty/CHANGE_ENROLLMENT_FAILURE';
export const GET_OFFERS_REQUEST = 'loyalty/GET_OFFERS_REQUEST';
export const GET_OFFERS_SUCCESS = 'loyalty/GET_OFFERS_SUCCESS';
export const GET_OFFERS_FAILURE = 'loyalty/GET_OFFERS_FAILURE';
export const ACTIVATE_OFFERS_REQUEST = 'loyalty/ACTIVATE_OFFERS_REQUEST';
export const ACTIVATE_OFFERS_SUCCESS = 'loyalty/ACTIVATE_OFFERS_SUCCESS';
export const ACTIVATE_OFFERS_FAILURE = 'loyalty/ACTIVATE_OFFERS_FAILURE';
export const GET_GIFT_CARDS_REQUEST = 'loyalty/GET_GIFT_CARDS_REQUEST';
export const GET_GIFT_CARDS_SUCCESS = 'loyalty/GET_GIFT_CARDS_SUCCESS';
export const GET_GIFT_CARDS_FAILURE = 'loyalty/GET_GIFT_CARDS_FAILURE';
export const UPDATE_HUB_TUTORIAL = 'loyalty/UPDATE_HUB_TUTORIAL';
export const GET_NPUF_ENROLLMENT_REQUEST = 'loyalty/GET_NPUF_ENROLLMENT_REQUEST';
export const GET_NPUF_ENROLLMENT_SUCCESS = 'loyalty/GET_NPUF_ENROLLMENT_SUCCESS';
export const GET_NPUF_ENROLLMENT_FAILURE = 'loyalty/GET_NPUF_ENROLLMENT_FAILURE';
export const CHANGE_NPUF_ENROLLMENT_REQUEST = 'loyalty/CHANGE_NPUF_ENROLLMENT_REQUEST';
export const CHANGE_NPUF_ENROLLMENT_SUCCESS = 'loyalty/CHANGE_NPUF_ENROLLMENT_SUCCESS';
export const CHANGE_NPUF_ENROLLMENT_FAILURE = 'loyalty/CHANGE_NPUF_ENROLLMENT_FAILURE';

/**
 * `as const` keeps the type as a literal and not a plain string, so TypeScript can tell the
 * actions apart by it. The other functions do the same.
 */
export const getLoyaltyStatus = () => ({ type: GET_LOYALTY_STATUS_REQUEST }) as const;

/**
 * Carries its value along and has no request, success or failure steps, as does
 * `updateShowHubTutorial`.
 */
export const setLoyaltyUserAsHeldOut = (isHeldOut: boolean) =>
  ({ type: SET_LOYALTY_USER_AS_HELD_OUT, isHeldOut }) as const;

/**
 * Serves for joining and for leaving. `changeEnrollment(true)` gives `optIn` true with the context
 * "hub"; callers elsewhere should name their own context.
 */
export const changeEnrollment = (optIn: boolean, screenContext = 'hub') =>
  ({ type: CHANGE_ENROLLMENT_REQUEST, optIn, screenContext }) as const;

/** Behind a closed gate an action has no type, and the store drops it. */
const behind = <Type extends string>(enabled: boolean, type: Type) =>
  (enabled ? type : null) as Type;

/** Only offers asked for in the context "hub" announce what can be claimed. */
export const getOffers = (enabled: boolean, screenContext = 'hub') =>
  ({ type: behind(enabled, GET_OFFERS_REQUEST), screenContext }) as const;

/**
 * Takes a list, so several offers can go into one request. The ids are numbers, unlike the strings
 * the carousel uses for its keys and events.
 */
export const activateOffers = (offerIds: readonly number[]) =>
  ({ type: ACTIVATE_OFFERS_REQUEST, offerIds }) as const;

/**
 * `getGiftCards(false)` returns an action whose type is null at run time, although TypeScript
 * still sees the request type. Code that handles actions before the store drops them cannot rely
 * on the declared type.
 */
export const getGiftCards = (enabled: boolean) =>
  ({ type: behind(enabled, GET_GIFT_CARDS_REQUEST) }) as const;

export const updateShowHubTutorial = (show: boolean) =>
  ({ type: UPDATE_HUB_TUTORIAL, show }) as const;

/**
 * Takes no flag, unlike the requests for offers and gift cards, so a caller that must not ask has
 * to check beforehand.
 */
export const getNPUFEnrollment = () => ({ type: GET_NPUF_ENROLLMENT_REQUEST }) as const;

/**
 * The boolean is the wanted state and not a toggle: true enrolls, false withdraws.
 */
export const changeNPUFEnrollment = (enrollNPUF: boolean) =>
  ({ type: CHANGE_NPUF_ENROLLMENT_REQUEST, enrollNPUF }) as const;
