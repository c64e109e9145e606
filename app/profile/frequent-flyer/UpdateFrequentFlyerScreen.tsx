/*
 * One form both links and unlinks a membership. The store says whether one is linked, and that
 * chooses the wording, locks the fields and decides which action the button sends. What is typed
 * stays in local state until it is submitted; progress and errors come back through the selectors.
 */
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { TLButton } from '../../ui/buttons/TLButton';
import type { TLInputHandle } from '../../ui/inputs/TLInput';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { getProfileSurname } from '../store/consumerSelectors';
import {
  addLinkedAccountsFlyerDetails,
  type FlyerDetails,
  removeLinkedAccountsFlyerDetails,
} from '../store/linkedAccountsActions';
import * as flyer from '../store/linkedAccountsSelectors';
import { useFocusOnOpening } from '../useFocusOnOpening';
import { TermsLine } from './TermsLine';

/** Links a membership, or shows the linked one to unlink it. */
export function UpdateFrequentFlyerScreen() {
  const dispatch = useDispatch();
  const isLinked = useSelector(flyer.getIsFlyerLinked);
  const isPosting = useSelector(flyer.getIsFlyerPosting);
  const errorMessage = useSelector(flyer.getFlyerErrorMessage);
  const profileSurname = useSelector(getProfileSurname);
  // The stored values only seed the state on the first render, so a later change in the store
  // doesn't overwrite the fields. The selectors still run on each render, which keeps the order of
  // hooks fixed. `??` replaces null and undefined alone: a stored empty surname stays empty
  // instead of becoming the profile's.
  const [details, setDetails] = useState<FlyerDetails>({
    memberId: useSelector(flyer.getFlyerMemberId) ?? '',
    surname: useSelector(flyer.getFlyerSurname) ?? profileSurname,
  });
  const numberField = useFocusOnOpening();
  const surnameField = useRef<TLInputHandle>(null);

  // Takes just the field that was typed and merges it into the latest state, so the other one
  // keeps its value. Each edit also dispatches `clearError`, as a message about the former input
  // no longer fits.
  function change(typed: Partial<FlyerDetails>) {
    dispatch(clearError());
    setDetails((before) => ({ ...before, ...typed }));
  }

  // Both actions carry the same details. While a membership is linked the fields can't be edited,
  // so removal sends the values as they stand in the form.
  function submit() {
    dismissKeyboard();
    dispatch(
      isLinked ? removeLinkedAccountsFlyerDetails(details) : addLinkedAccountsFlyerDetails(details),
    );
  }

  // Ends in `remove` for a linked membership and in `add` otherwise. While a request is under way
  // the button shows the submitting text instead and is disabled, so a second press can't send it
  // again.
  const cta = `consumer.flight.update.cta.${isLinked ? 'remove' : 'add'}`;
  // The error stands below the fields, so the page scrolls to its end when there is one.
  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(errorMessage)}
      header={t('consumer.flight.title')}
      subheader={t(isLinked ? 'consumer.flight.confirmation' : 'consumer.flight.prompt')}
    >
      <TLValidatedInput
        ref={numberField}
        placeholder={t('consumer.flight.update.memberIdLabel')}
        value={details.memberId}
        editable={!isLinked}
        keyboardType="numeric"
        maxLength={10}
        returnKeyType="next"
        onChangeText={(memberId) => change({ memberId })}
        onSubmitEditing={() => surnameField.current?.focus()}
      />
      <TLValidatedInput
        ref={surnameField}
        placeholder={t('consumer.flight.update.surnameLabel')}
        value={details.surname}
        editable={!isLinked}
        returnKeyType="next"
        onChangeText={(surname) => change({ surname })}
      />
      {!isLinked && <TermsLine terms="consumer.flight.update.terms" />}
      {errorMessage ? <TLErrorText>{errorMessage}</TLErrorText> : null}
      <TLButton
        I18nId={isPosting ? 'consumer.cta.submitting' : cta}
        disabled={isPosting || !details.memberId || !details.surname}
        style={atoms.mt3}
        onPress={submit}
      />
    </TLLoadingContainer>
  );
}
