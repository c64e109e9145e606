import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { finishIdCheckWorkflow } from '../store/actions';
import { getIsGuardingFeature } from '../store/selectors';

/** The ways out of an identity screen. Whoever waited for the finish may have closed the screen before it goes back. */
export function useLeaveIdCheck() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isGuarding = useSelector(getIsGuardingFeature);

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
    leaveUnverified: isGuarding ? finishToStores : finishAndGoBack,
  };
}
