import { useSelector } from 'react-redux';
import * as applePay from './apple-pay/store/selectors';

/** What this phone can do with Apple Pay: as a saved method or, where the screen allows it, to pay now. */
export function useApplePayOffer(allowsPayNow: boolean) {
  const isPossible = useSelector(applePay.getIsApplePayStandardPossible);
  const isUsable = useSelector(applePay.getIsApplePayStandardPossibleAndUsable);
  const isSettable = useSelector(applePay.getIsApplePayStandardPossibleButNotUsable);
  const canPayNow = useSelector(applePay.getIsApplePayPayNowPossibleAndUsable);
  const couldPayNow = useSelector(applePay.getIsApplePayPayNowPossibleButNotUsable);
  return {
    isPossible,
    isUsable: isUsable || (allowsPayNow && canPayNow),
    isSettable: isSettable || (allowsPayNow && couldPayNow),
    canPayNow,
  };
}
