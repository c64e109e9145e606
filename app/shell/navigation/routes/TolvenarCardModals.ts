import type { RouteEntry } from '../../../base/navigation/table';
import { pushed, sheet } from './presentations';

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
  // Whoever leaves them is back where they came from, whatever tab that was.
  { name: 'tolvenarCardPinNativeContainer', hasParamInputs: true, options: pushed },
  {
    name: 'tolvenarCardChangePinWebViewContainer',
    screen: 'tolvenarCardSetPinWebViewContainer',
    hasParamInputs: true,
    options: pushed,
  },
] as const satisfies RouteEntry[];
