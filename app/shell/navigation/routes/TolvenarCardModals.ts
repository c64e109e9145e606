import type { RouteEntry } from '../../../base/navigation/table';
import { sheet } from './presentations';

/** The in-store card's screens that open over the tabs. */
export const TolvenarCardModals = [
  { name: 'tolvenarCardAddCardSuccessModal', hasParamInputs: true },
  { name: 'tolvenarCardPreApprovalSuccessModal' },
  { name: 'purchaseDeclineWebView', hasParamInputs: true },
  { name: 'tolvenarCardCVV', options: sheet },
  { name: 'tolvenarCardBottomSheet', options: sheet },
  { name: 'tolvenarCardUpgradeModal' },
  { name: 'tolvenarCardUpgradeCompletedModal' },
  { name: 'tolvenarCardRemoveCardModal' },
  { name: 'tolvenarCardLocationScreen' },
] as const satisfies RouteEntry[];
