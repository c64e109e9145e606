/*
 * Walks a consumer through the capture step by showing whichever page the store calls for: a
 * loading screen while a check is being posted, a notice while the result is pending, a retry
 * page, or the page that starts a scan. The scan button only asks for an SDK token. When a token
 * reaches the store, an effect opens docTypeContainer, which photographs the document, submits the
 * check and navigates back here.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { screenInFront } from '../../base/navigation/screenInFront';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLModalContainer } from '../../ui/modals/TLModalContainer';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { IdPicture } from '../images/IdPicture';
import { Page } from '../shared/Page';
import { useShowIdCheckHelp } from '../shared/useShowIdCheckHelp';
import { FETCH_SDK_TOKEN_REQUEST, finishIdCheckWorkflow, submitCheck } from '../store/actions';
import {
  getApplicantId,
  getIsBiometricOpen,
  getIsBiometricPending,
  getIsPosting,
  getSdkToken,
  getSoftIdCheckRemaining,
} from '../store/selectors';
import { CaptureDescription } from './CaptureDescription';

const text = (key: string) => t(`idCheck.biometric.${key}`);

/** Great Britain: where photographing a document begins, and where it ends. */
export function BiometricContainer({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const showHelp = useShowIdCheckHelp();
  const sdkToken = useSelector(getSdkToken);
  const applicantId = useSelector(getApplicantId);
  const isPending = useSelector(getIsBiometricPending);
  const isOpen = useSelector(getIsBiometricOpen);
  // The comparison with true turns null or undefined into false, so the second button and
  // CaptureDescription get a plain boolean.
  const hasSoftCheck = useSelector(getSoftIdCheckRemaining) === true;
  const isFetchingToken = useIsLoading(FETCH_SDK_TOKEN_REQUEST);
  const isSubmitting = useSelector(getIsPosting);

  // Whoever has gone on to their details is left there.
  const chooseDocument = useEffectEvent(() => {
    // The token arrives some time after the button was pressed, and this screen stays mounted
    // while another lies over it. Without the test, a late token would pull the consumer off
    // resubmitProfileContainer.
    if (screenInFront() === 'biometricContainer') navigation.navigate('docTypeContainer');
  });
  // It runs on mount as well, so a token already in the store opens the document choice at once.
  // The effect event is not a dependency and sees the latest navigation prop without rerunning the
  // effect.
  useEffect(() => {
    if (sdkToken) chooseDocument();
  }, [sdkToken]);

  // The skip link and both ways of closing the pending notice come through here, so the workflow
  // is told of its end whenever the screen is left by them.
  function leave() {
    navigation.goBack();
    dispatch(finishIdCheckWorkflow());
  }

  // The order of the early returns decides between states that hold together: posting hides the
  // pending notice, and both hide the retry page.
  if (isSubmitting) return <LoadingBody style={atoms.bg_white} />;
  if (isPending) {
    return (
      <TLModalContainer onClose={leave}>
        <View style={atoms.ph4}>
          <TLHeader>{text('modal.header')}</TLHeader>
          <IdPicture kind="pending" />
          <Paragraph>{text('modal.notify')}</Paragraph>
          <TLButton style={atoms.mt4} onPress={leave}>
            {text('modal.continue')}
          </TLButton>
        </View>
      </TLModalContainer>
    );
  }

  const skipLink = (
    <View style={[atoms.asfe, atoms.mb3]}>
      <TLBlueLink style={atoms.f5} onPress={leave}>
        {text('skip')}
      </TLBlueLink>
    </View>
  );
  // The retry posts the same applicant id again and asks for no new token or photographs. Without
  // an applicant id there is nothing to post, and the ordinary page is shown instead.
  if (sdkToken === '' && applicantId) {
    return (
      <Page
        foot={
          <TLButton onPress={() => dispatch(submitCheck(applicantId))}>{text('retry')}</TLButton>
        }
      >
        {skipLink}
        <TLHeader>{text('headerFail')}</TLHeader>
      </Page>
    );
  }

  // While a token is being fetched the scan button is disabled, so a second press cannot ask for
  // another. When scanning is not open, the same place holds a button that leads to help.
  const buttons = (
    <>
      {isOpen ? (
        <TLButton
          loading={isFetchingToken}
          disabled={isFetchingToken}
          onPress={() => dispatch({ type: FETCH_SDK_TOKEN_REQUEST })}
        >
          {text('scanId')}
        </TLButton>
      ) : (
        <TLButton onPress={showHelp}>{text('submit')}</TLButton>
      )}
      {hasSoftCheck && (
        <TLButton
          type="transparent-dark"
          style={atoms.mt3}
          onPress={() => navigation.navigate('resubmitProfileContainer')}
        >
          {text('update')}
        </TLButton>
      )}
    </>
  );
  return (
    <Page foot={buttons}>
      {skipLink}
      <TLHeader>{text('headerVerify')}</TLHeader>
      <CaptureDescription isOpen={isOpen} hasSoftCheck={hasSoftCheck} />
    </Page>
  );
}
