import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { moveNow } from '../../base/navigation/moveNow';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { ParamsOf } from '../../base/navigation/routes';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import type { VirtualCard } from '../../services/typed/calls/singleUseCard';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { GhostCardHeader } from '../GhostCardHeader';
import type { CheckoutTokens } from '../model/records';
import { reportCallFailure } from '../model/reportCallFailure';
import { WhiteScreen } from '../WhiteScreen';

declare global {
  interface RouteParameters {
    ghostCardConfirmCheckout: { tokens: CheckoutTokens; amount: string };
  }
}

/** Fetches the card of an approved checkout and hands it to the merchant's browser. */
export function GhostCardConfirmCheckoutScreen({
  navigation,
  tokens,
  amount,
}: ScreenProps<'ghostCardConfirmCheckout'>) {
  const [failed, setFailed] = useState(false);
  const [virtualCard, setVirtualCard] = useState<VirtualCard>();
  const isFocused = useIsFocused();

  /** As long as this screen is open its own browser lies beneath, and keeps its merchant. */
  function returnToBrowser(params?: Partial<ParamsOf<'ghostCardBrowser'>>) {
    if (navigation.isOpen()) moveNow(toRouteNamed('ghostCardBrowser', params));
  }

  // Who has opened something else meanwhile finds the card when they come back.
  const handOver = useEffectEvent(() => returnToBrowser({ virtualCard, tokens, amount }));
  useEffect(() => {
    if (virtualCard && isFocused) handOver();
  }, [virtualCard, isFocused]);

  async function confirm() {
    setFailed(false);
    try {
      const { data } = await mobileApiProxyClient.confirmSingleUseCard(tokens);
      setVirtualCard(data.paymentDetails.virtualCard);
    } catch (error) {
      setFailed(true);
      reportCallFailure('confirm', error);
    }
  }
  const begin = useEffectEvent(() => void confirm());
  useEffect(() => begin(), []);

  return (
    <WhiteScreen>
      {failed && <GhostCardHeader onClosePress={() => returnToBrowser()} />}
      <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pa4]}>
        {failed ? (
          <>
            <TLErrorText I18nId="errors.default3" style={atoms.tc} />
            <TLBlueLink I18nId="sharedComponents.tryAgain" onPress={confirm} />
          </>
        ) : (
          <TLActivityIndicator />
        )}
      </View>
    </WhiteScreen>
  );
}
