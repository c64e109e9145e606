/*
 * Maps the list a user came from to the screen that adds a card and the route to return to.
 */
import type { RouteName } from '../base/navigation/routes';

export const defaultAddCardRoute = 'addCard';

interface Way {
  addCard: 'tolvenarCardAddNewCard' | 'addCardInPreApprovals';
  back: RouteName;
}

/** By the list from which a card is added. */
const ways: Readonly<Record<string, Way>> = {
  tolvenarCardPaymentList: { addCard: 'tolvenarCardAddNewCard', back: 'tolvenarCardInStore' },
  preApprovalPaymentList: { addCard: 'addCardInPreApprovals', back: 'preApproval' },
};

/**
 * A null name or a list without an entry gives 'addCard'.
 */
export const getAddCardRouteFromRouteName = (routeName: string | null) =>
  ways[routeName ?? '']?.addCard ?? defaultAddCardRoute;

/**
 * Has no default, so callers must handle undefined for such a list.
 */
export const getBackRouteName = (routeName: string | null) => ways[routeName ?? '']?.back;
