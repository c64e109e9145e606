import type { CountryCode } from '../../base/settings';
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { SET_REGION_DATA } from '../../profile/store/consumerActions';
import { type FailureAction, makeGetActionError } from '../../services/errorHelpers';
import * as qrCode from './qrCodeActions';
import type { QrCodeOrder, RepaymentContract } from './records';

interface QrCodeState {
  isPosting: boolean;
  order: QrCodeOrder | null;
  repaymentContract: RepaymentContract | null;
  errorKey: string | null;
  errorMessage: string | null;
  /** Whose help line the texts name. */
  countryCode: CountryCode | null;
}

declare global {
  interface StoreState {
    qrCode: QrCodeState;
  }
}

interface QrCodeAction extends FailureAction {
  data?: Partial<Pick<QrCodeState, 'order' | 'repaymentContract'>>;
  countryCode?: CountryCode;
}

const noError = { errorKey: null, errorMessage: null };
const initialState: QrCodeState = {
  isPosting: false,
  order: null,
  repaymentContract: null,
  ...noError,
  countryCode: null,
};

const getActionError = makeGetActionError('qrCode.reducer');

export function qrCodeReducer(state = initialState, action: QrCodeAction): QrCodeState {
  switch (action.type) {
    case qrCode.ACQUIRE_QR_CODE_REQUEST:
    case qrCode.AUTHORISE_QR_CODE_REQUEST:
      return { ...state, ...noError, isPosting: true };
    case qrCode.ACQUIRE_QR_CODE_SUCCESS:
      return {
        ...state,
        isPosting: false,
        order: action.data?.order ?? null,
        repaymentContract: action.data?.repaymentContract ?? null,
      };
    case qrCode.AUTHORISE_QR_CODE_SUCCESS:
      return { ...state, isPosting: false };
    case qrCode.ACQUIRE_QR_CODE_FAILURE:
    case qrCode.AUTHORISE_QR_CODE_FAILURE:
      return failed(state, action);
    case CLEAR_ERROR:
      return { ...state, ...noError };
    case SET_REGION_DATA:
      return { ...state, countryCode: action.countryCode ?? null };
    default:
      return state;
  }
}

function failed(state: QrCodeState, action: FailureAction): QrCodeState {
  const type = action.type.replace('qrCode/', '');
  const error = action.error && getActionError({ ...action, type }, state.countryCode);
  return { ...state, ...error, isPosting: false };
}
