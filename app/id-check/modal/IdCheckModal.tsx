/*
 * Draws the identity check as one modal whose body is chosen from the store on each render: a
 * spinner, an outcome, an introduction or the form. Whether the introduction is still up is the
 * one thing held in local state, so a result arriving in the store replaces the introduction or
 * form by itself. Closing the modal, skipping the introduction and continuing after a failure all
 * go through leaveUnverified, while success goes through finishAndGoBack.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import {
  showCountrySearch,
  showIdCheckTerms,
  showLicenceHelp,
  showMedicareHelp,
} from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLModalContainer } from '../../ui/modals/TLModalContainer';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { trackFormEvent } from '../events';
import { IdCheckFailed } from '../IdCheckFailed';
import { useLeaveIdCheck } from '../shared/useLeaveIdCheck';
import { useShowIdCheckHelp } from '../shared/useShowIdCheckHelp';
import * as idCheck from '../store/selectors';
import { IdCheckFormV1 } from './IdCheckFormV1';
import { IdCheckPreview } from './IdCheckPreview';
import { IdCheckSucceeded } from './IdCheckSucceeded';

/** New Zealand's whole check, and the result of Great Britain's. */
export function IdCheckModal({ navigation }: ScreenProps) {
  const [showPreview, setShowPreview] = useState(true);
  const { finishAndGoBack, leaveUnverified } = useLeaveIdCheck();
  const showHelp = useShowIdCheckHelp();
  const countryCode = useSelector(getCountryCode);
  const isFetching = useSelector(idCheck.getIsFetching);
  const isPosting = useSelector(idCheck.getIsPosting);
  const errorMessage = useSelector(idCheck.getErrorMessage);
  const isVerified = useSelector(idCheck.getIsIdVerified);
  const isFailed = useSelector(idCheck.getIsIdFailed);
  const workflow = useSelector(idCheck.getCurrentWorkflow);
  const acceptedDocuments = useSelector(idCheck.getAcceptedIdentityDocuments);

  function hidePreview() {
    setShowPreview(false);
    // With no workflow running the event is reported as 'PROFILE', just as the introduction below
    // treats null and 'PROFILE' alike.
    trackFormEvent(workflow ?? 'PROFILE');
  }

  function view() {
    // The spinner appears only while the introduction is still up. Once the form is open, a fetch
    // or post leaves it mounted, and isPosting is handed to it instead.
    if ((isFetching || isPosting) && showPreview) return <LoadingBody />;
    // Both outcomes are tested before the introduction, so someone already verified or failed
    // isn't asked to start over.
    if (isVerified) return <IdCheckSucceeded onContinue={finishAndGoBack} />;
    if (isFailed) {
      return (
        <IdCheckFailed
          acceptedDocuments={acceptedDocuments}
          countryCode={countryCode}
          showHelp={showHelp}
          onContinue={leaveUnverified}
        />
      );
    }
    if (showPreview) {
      return (
        <IdCheckPreview
          showSkipLink={workflow !== null && workflow !== 'PROFILE'}
          countryCode={countryCode}
          showHelp={showHelp}
          onContinue={hidePreview}
          onClose={leaveUnverified}
        />
      );
    }
    return (
      <IdCheckFormV1
        isPosting={isPosting}
        errorMessage={errorMessage}
        showLicenceHelp={(stateCode) => navigation.dispatch(showLicenceHelp(stateCode))}
        showMedicareHelp={() => navigation.dispatch(showMedicareHelp())}
        showIdCheckTerms={(onContinue) => navigation.dispatch(showIdCheckTerms(onContinue))}
        showCountrySearch={() => navigation.dispatch(showCountrySearch())}
      />
    );
  }

  // Scrolling is switched off for the two outcomes, and stays on for the introduction and the
  // form.
  return (
    <TLModalContainer scroll={!isVerified && !isFailed} onClose={leaveUnverified}>
      {view()}
    </TLModalContainer>
  );
}
