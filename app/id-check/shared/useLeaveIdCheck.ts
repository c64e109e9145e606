import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { finishIdCheckWorkflow } from '../store/actions';
import type { IdCheckWorkflow } from '../store/records';
import { getCurrentWorkflow } from '../store/selectors';

/** Behind these lies a feature that an unverified consumer can't use. */
const guardingWorkflows: (IdCheckWorkflow | null)[] = [
  'FAILED_PREAPPROVAL',
  'PRE_BARCODE_CREATION',
  'PRE_ADD_CARD_TO_WALLET',
];

/** The ways out of an identity screen. Whoever waited for the finish may have closed the screen before it goes back. */
export function useLeaveIdCheck() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const workflow = useSelector(getCurrentWorkflow);

  function finishAndGoBack() {
    dispatch(finishIdCheckWorkflow());
    navigation.goBack();
  }
  function finishToStores() {
    dispatch(finishIdCheckWorkflow());
    navigation.navigate('stores');
  }
  return {
    finishAndGoBack,
    leaveUnverified: guardingWorkflows.includes(workflow) ? finishToStores : finishAndGoBack,
  };
}
