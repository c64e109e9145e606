import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { ORDER_REFUND_ADVICE_REQUEST, orderRefundAdvice } from '../../orders/store/actions';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getOrderRefundAdviceEnabled } from '../../services/flags/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms, palette } from '../../ui/theme/theme';
import { GET_TOLVENAR_CARD_REQUEST, getTolvenarCard } from '../store/actions';
import { getTolvenarCardToken } from '../store/selectors';
import { useCardEvents } from '../useCardEvents';
import { TolvenarCardReturnInit } from './TolvenarCardReturnInit';
import { TolvenarCardReturnSuccess } from './TolvenarCardReturnSuccess';

declare global {
  interface RouteParameters {
    /** The card's settings open it without an order. */
    tolvenarCardReturnOrderModal: { orderId?: string; isOrderRedesignEnabled?: boolean };
  }
}

/** Time for the wallet to cover the screen before it changes. */
const WALLET_OPENS = 1000;

/** A purchase goes back as it was paid: with a tap at the register. */
export function TolvenarCardReturnOrderModal({
  navigation,
  orderId,
}: ScreenProps<'tolvenarCardReturnOrderModal'>) {
  const dispatch = useDispatch();
  const token = useSelector(getTolvenarCardToken);
  const sendsAdvice = useSelector(getOrderRefundAdviceEnabled);
  const isBusy = useIsLoading([GET_TOLVENAR_CARD_REQUEST, ORDER_REFUND_ADVICE_REQUEST]);
  const log = useCardEvents();
  const [wasPressed, setWasPressed] = useState(false);
  const [returnStarted, setReturnStarted] = useState(false);

  // Once: the wallet brings the consumer back here.
  useEffect(() => log('Started Return Purchase'), [log]);

  useEffect(() => {
    if (!token) dispatch(getTolvenarCard());
  }, [token, dispatch]);

  useEffect(() => {
    if (!wasPressed) return;
    const timer = setTimeout(() => setReturnStarted(true), WALLET_OPENS);
    return () => clearTimeout(timer);
  }, [wasPressed]);

  function startReturn() {
    if (orderId && sendsAdvice) dispatch(orderRefundAdvice(orderId));
    log('Finished Return Purchase');
    setWasPressed(true);
  }

  if (returnStarted) return <TolvenarCardReturnSuccess orderId={orderId} />;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLBackButton color={palette.black} style={atoms.asfs} onPress={() => navigation.goBack()} />
      <TLLoadingContainer scroll isLoading={isBusy} style={[atoms.pt0, atoms.pb3]}>
        <TolvenarCardReturnInit
          testID="initReturnBtn"
          disabled={!token || wasPressed}
          onPress={startReturn}
        />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
