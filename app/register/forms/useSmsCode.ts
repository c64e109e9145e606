import { useDispatch, useSelector } from 'react-redux';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { resendVerifyCode, verify } from '../store/actions';
import { getIsFetching, getRegistrationId } from '../store/selectors';

/** What the code step of either design asks of the service. */
export function useSmsCode() {
  const registrationId = useSelector(getRegistrationId) ?? '';
  const isFetching = useSelector(getIsFetching);
  const dispatch = useDispatch();
  return {
    send(code: string) {
      // A second request would drop the reply of the first.
      if (!isFetching) dispatch(verify(registrationId, code));
    },
    resend() {
      dispatch(resendVerifyCode(registrationId));
      ProductAnalytics.logEventWithProps('Onboarding - ResendSMS - Clicked', {
        category: 'onboarding',
      });
    },
  };
}
