import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { PinchArea } from '../../platform/PinchArea';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { Backdrop } from '../../ui/sheets/Backdrop';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';
import type { ThreeDSChallenge, ThreeDSContinuation } from '../store/records';
import { get3DSChallengeState, get3DSId, get3DSOriginPath } from '../store/selectors';
import { threeDSUserCancel, userCompleted3DS } from '../store/threeDSActions';
import { isResultAddress } from './isResultAddress';

/** The bank's page, in a card over the screen that started the check. */
export function ThreeDSChallengeScreen({ navigation }: ScreenProps<'addCard3DSWebView'>) {
  const challenge = useSelector(get3DSChallengeState);
  const { params } = navigation.state;
  if (!challenge || !params) return null;
  return <Challenge key={challenge.threeDSId} challenge={challenge} continuation={params} />;
}

interface Props {
  challenge: ThreeDSChallenge;
  continuation: ThreeDSContinuation;
}

function Challenge({ challenge: { challengeUri, threeDSId }, continuation }: Props) {
  const store = useStore<StoreState>();
  const [isVerifying, setIsVerifying] = useState(false);
  const hasEnded = useRef(false);
  const isPinching = useRef(false);

  // Android's back key closes the screen without a tap: the flow must hear of that too.
  useEffect(
    () => () => {
      if (!hasEnded.current && get3DSId(store.getState()) === threeDSId)
        store.dispatch(threeDSUserCancel());
    },
    [store, threeDSId],
  );

  function watchLoad({ url }: { url: string }) {
    const origin = get3DSOriginPath(store.getState());
    if (origin && !hasEnded.current && isResultAddress(url)) {
      hasEnded.current = true;
      setIsVerifying(true);
      store.dispatch(userCompleted3DS(origin, continuation));
    }
    return true;
  }

  function cancel() {
    if (hasEnded.current || isPinching.current) return;
    hasEnded.current = true;
    store.dispatch(threeDSUserCancel());
    ProductAnalytics.logEvent('Viewed 3DS verification Cancelled');
  }

  return (
    <View style={[atoms.flx_i, atoms.aic, atoms.jcc]}>
      <Backdrop style={atoms.bg_blackTransparent70} onPress={cancel} />
      <PinchArea
        style={card}
        onPinchChange={(value) => {
          isPinching.current = value;
        }}
      >
        <ScrollView contentContainerStyle={atoms.flx_grow}>
          {isVerifying ? (
            <Verifying />
          ) : (
            <TLWebView
              options={[{ name: '', url: challengeUri }]}
              hideBack
              hideHeader
              isUnscaled
              onShouldStartLoadWithRequest={watchLoad}
            />
          )}
        </ScrollView>
      </PinchArea>
    </View>
  );
}

const Verifying = () => (
  <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pa4]}>
    <TLActivityIndicator />
    <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.tc, atoms.mv3]}>
      {t('cards.threeDS.verifyingTitle')}
    </TLText>
    <TLText style={[atoms.f5, atoms.tc]}>{t('cards.threeDS.verifyingText1')}</TLText>
    <TLText style={[atoms.f5, atoms.tc]}>{t('cards.threeDS.verifyingText2')}</TLText>
  </View>
);

const card = [
  atoms.bg_white,
  atoms.br3,
  atoms.of_hidden,
  { width: device.width - 32, height: 0.65 * device.height },
];
