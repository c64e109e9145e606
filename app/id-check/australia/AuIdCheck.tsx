/*
 * Chooses the view for the current step from the store, the route parameters and local flags. The
 * conditions are tried in order of precedence: verified, failed, documents, profile, credit bureau
 * and last the second chance. A view moves on by setting a flag, after which the next render
 * chooses again. Several steps have one view for the redesign and one for the classic look.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { onBackButton } from '../../platform/backButton';
import { dismissKeyboard } from '../../platform/keyboard';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { useDocuments } from '../forms/useDocuments';
import { useLeaveIdCheck } from '../shared/useLeaveIdCheck';
import type { DocumentKind } from '../store/records';
import * as idCheck from '../store/selectors';
import { AuIdCheckFailed } from './AuIdCheckFailed';
import { ClassicEditView } from './ClassicEditView';
import { ClassicGovernmentIdView } from './ClassicGovernmentIdView';
import { CreditHeaderContainer } from './CreditHeaderContainer';
import { EditView } from './EditView';
import { GovernmentIdView } from './GovernmentIdView';
import { ReviewView } from './ReviewView';
import { SecondChanceView } from './SecondChanceView';
import { SuccessView } from './SuccessView';
import { useProfileEdit } from './useProfileEdit';

declare global {
  interface RouteParameters {
    auIdCheck: {
      /** A check of the profile was refused. */
      softComplete?: boolean;
      /** Straight to the documents. */
      toHard?: boolean;
    };
  }
}

/** Australia's identity check. The workflows open it again with other parameters; all that was typed stays. */
export function AuIdCheck({ navigation }: ScreenProps<'auIdCheck'>) {
  const { softComplete, toHard } = navigation.state.params ?? {};
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  const isVerified = useSelector(idCheck.getIsIdVerified);
  const isFailed = useSelector(idCheck.getIsIdFailed);
  const hasSoftChance = useSelector(idCheck.getHasSoftChance);
  const asksCreditBureau = useSelector(idCheck.getShouldPerformCreditHeaderCheck);
  const isPosting = useSelector(idCheck.getIsPosting);
  const { finishAndGoBack, leaveUnverified } = useLeaveIdCheck();

  const [inHard, setInHard] = useState(false);
  const [inProfileEdit, setInProfileEdit] = useState(false);
  // The document views set this, and while it is true they are told not to show the name.
  const [inEdit, setInEdit] = useState(false);
  const [tab, setTab] = useState<DocumentKind>('driverLicence');
  // Both hooks are called above the returns, so what they hold outlasts a change of view.
  const edit = useProfileEdit();
  const documents = useDocuments({ followsProfile: true });

  // useIsFocused comes first so that it runs on every render. After the && it would be skipped
  // while the flag is off, which breaks React's rule of a constant hook order.
  const swallowsBack = useIsFocused() && isRedesigned;
  // The result of onBackButton serves as the effect's cleanup, run when the screen loses focus or
  // closes.
  useEffect(() => (swallowsBack ? onBackButton(() => true) : undefined), [swallowsBack]);

  // The classic look leaves at once; the redesign opens a sheet first and leaves only if that
  // calls onSkip.
  function skipIdCheck() {
    if (!isRedesigned) return leaveUnverified();
    dismissKeyboard();
    navigation.navigate('idCheckSkipBottomSheet', { onSkip: leaveUnverified });
  }

  if (isVerified) return <SuccessView isRedesigned={isRedesigned} onContinue={finishAndGoBack} />;
  if (isFailed) return <AuIdCheckFailed />;
  // This stands before the profile steps, so toHard wins even when softComplete is set as well.
  if (!hasSoftChance || toHard || inHard) {
    const view = { documents, showName: !inEdit, setInEdit, onSkip: skipIdCheck };
    return isRedesigned ? (
      <GovernmentIdView {...view} />
    ) : (
      <ClassicGovernmentIdView {...view} tab={tab} onTabChange={setTab} />
    );
  }
  // Without softComplete the profile is still to be filled in. With it, this step returns only
  // after onEdit.
  if (inProfileEdit || !softComplete) {
    return isRedesigned ? <EditView edit={edit} /> : <ClassicEditView edit={edit} />;
  }
  if (asksCreditBureau) {
    return (
      <CreditHeaderContainer isPosting={isPosting} setInHard={setInHard} onClose={skipIdCheck} />
    );
  }
  // Each of these sets a flag that an earlier condition picks up on the next render.
  const ways = { onEdit: () => setInProfileEdit(true), onUseDocument: () => setInHard(true) };
  return isRedesigned ? (
    <SecondChanceView {...ways} edit={edit} onSkip={skipIdCheck} />
  ) : (
    <ReviewView {...ways} profile={edit.editedProfile} />
  );
}
