/*
 * Takes the code that confirms a change and passes it to the store, or asks for another code for
 * the same step. Labels, step and error come from selectors, so the screen keeps no state.
 */
import { useDispatch, useSelector } from 'react-redux';
import { TLVerificationStep } from '../../ui/codes/TLVerificationStep';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { doVerificationStep, resendVerificationCode } from '../store/consumerActions';
import {
  getErrorMessage,
  getIsFetching,
  getIsVerifyingOrResending,
  getVerificationStep,
  getVerificationStepLabels,
} from '../store/consumerSelectors';

export function VerificationStepScreen() {
  const dispatch = useDispatch();
  const step = useSelector(getVerificationStep);
  const { header, subheader, resend } = useSelector(getVerificationStepLabels);
  const isFetching = useSelector(getIsFetching);
  // Covers verifying and resending alike: the step is told of both through isVerifying, and a wish
  // for another code is dropped while either is under way.
  const isBusy = useSelector(getIsVerifyingOrResending);
  const errorMessage = useSelector(getErrorMessage);
  return (
    <TLLoadingContainer scroll isLoading={isFetching} header={header}>
      <TLVerificationStep
        subheader={subheader}
        resendLinkText={resend}
        errorMessage={errorMessage}
        isVerifying={isBusy}
        verificationStep={step}
        doVerificationStep={(code) => dispatch(doVerificationStep(code))}
        resendVerificationCode={() => isBusy || dispatch(resendVerificationCode(step))}
      />
    </TLLoadingContainer>
  );
}
