import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { getIsIdVerified } from '../../id-check/store/selectors';
import {
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  initiateGetPreApprovalSummaryFlow,
} from '../../instore/store/actions';
import { getPreApprovalError } from '../../instore/store/selectors';
import { useLatestPreApproval } from '../../instore/useLatestPreApproval';
import { getOffer } from './selectors';

export const summaryFlows = [
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
];

/** Asks what may be spent whenever the screen in front has nothing to show. True once it was answered, well or badly. */
export function useOffer(loading: boolean) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isAnswered = useSelector((state: StoreState) =>
    Boolean(getOffer(state) || getPreApprovalError(state)),
  );
  const isIdVerified = useSelector(getIsIdVerified);
  useLatestPreApproval();

  // A summary that comes again keeps its end, which may be past: it must not ask without end.
  const hasAsked = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is a reason to ask anew
  useEffect(() => {
    hasAsked.current = false;
  }, [isFocused, isAnswered, isIdVerified]);

  useEffect(() => {
    if (!isFocused || isAnswered || loading || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(initiateGetPreApprovalSummaryFlow('CARD'));
  });

  return isAnswered;
}
