/*
 * Offers the step that puts the card into the phone's wallet. When the PIN step is switched off
 * and no card exists, an effect creates the card here first. A press is logged and then goes one
 * of two ways: straight to the wallet for an upgrade, or to identity verification for everyone
 * else. The requests behind these steps share one spinner, and the button and the text below it
 * slide in one after the other.
 */
import { useEffect } from 'react';
import { Animated, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getIsSkipCardPinFlow } from '../../services/flags/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLStepBar } from '../../ui/progress/TLStepBar';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atoms } from '../../ui/theme/theme';
import { AddToWalletPicture } from '../pictures/setupPictures';
import {
  ADD_TOLVENAR_CARD_TO_WALLET_REQUEST,
  addTolvenarCardToWallet,
  CREATE_TOLVENAR_CARD_REQUEST,
  createNewCard,
  ID_VERIFICATION_REQUEST,
  identityVerificationRequest,
} from '../store/actions';
import { getTolvenarCardNotFound } from '../store/selectors';
import { useCardEvents } from '../useCardEvents';
import { WalletButton, walletName } from './WalletButton';

declare global {
  interface RouteParameters {
    /** `skipIdRequest`: an upgrade needs no code by SMS. */
    tolvenarCardAddToWallet: { skipIdRequest?: boolean };
  }
}

/**
 * Fixed when the module loads, so the platform must be known by then. It picks a separate set of
 * texts for each platform.
 */
const texts = `POS.card.addToWallet.${device.platform}`;

export function TolvenarCardAddToWallet({ navigation }: ScreenProps<'tolvenarCardAddToWallet'>) {
  const dispatch = useDispatch();
  const isNotFound = useSelector(getTolvenarCardNotFound);
  const skipsPin = useSelector(getIsSkipCardPinFlow);
  const countryCode = useSelector(getCountryCode);
  const isLoading = useIsLoading([
    CREATE_TOLVENAR_CARD_REQUEST,
    ADD_TOLVENAR_CARD_TO_WALLET_REQUEST,
    ID_VERIFICATION_REQUEST,
  ]);
  const log = useCardEvents('Viewed Provisioning Add To Wallet');
  const [buttonEntrance, textEntrance] = useEntrances();

  useEffect(() => {
    // With the PIN step in use the card is created on the PIN screen, so this must stay quiet
    // then. The effect reruns when one of its values changes, not on each redraw, which keeps a
    // redraw from creating a second card.
    if (isNotFound && skipsPin) dispatch(createNewCard(true));
  }, [isNotFound, skipsPin, dispatch]);

  function add() {
    log(`Pressed - Add to ${walletName}`);
    // The route can be opened without parameters. The empty object then leaves skipIdRequest
    // undefined, and the press asks for verification.
    const { skipIdRequest } = navigation.state.params ?? {};
    dispatch(skipIdRequest ? addTolvenarCardToWallet() : identityVerificationRequest());
  }

  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white, atoms.of_hidden]}>
      <TLLoadingContainer scroll isLoading={isLoading} style={[atoms.pt0, atoms.pb3]}>
        <TLStepBar totalSteps={3} currentStep={1} />
        <TLText
          accessibilityRole="header"
          testID="addCardPrompt"
          I18nId={`${texts}.title`}
          style={[atoms.f3, atoms.b, atoms.mt3]}
        />
        <View style={[atoms.flx_i, atoms.mv3]}>
          <AddToWalletPicture isIOS={isIOS} hasRings={countryCode === 'AU'} />
        </View>
        <Animated.View style={buttonEntrance}>
          <WalletButton onPress={add} />
        </Animated.View>
        <Animated.View style={textEntrance}>
          <TLText
            testID={isIOS ? 'iOSSubTitle' : 'androidSubTitle'}
            I18nId={`${texts}.text`}
            style={[atoms.f6, atoms.tc, atoms.mt3]}
          />
        </Animated.View>
      </TLLoadingContainer>
    </SafeAreaView>
  );
}

/** Two things slide up into place, one after the other. */
function useEntrances() {
  // Both start 1000 units below their place. The slides take a second each and run in sequence, so
  // the button arrives after one second and the text after two.
  const first = useAnimatedValue(1000);
  const second = useAnimatedValue(1000);
  useEffect(() => {
    const slide = { toValue: 0, duration: 1000, useNativeDriver: hasNativeDriver };
    const entrance = Animated.sequence([first, second].map((y) => Animated.timing(y, slide)));
    // A spinner in their place ends the slide, which would leave them out of sight.
    entrance.start(() => {
      first.setValue(0);
      second.setValue(0);
    });
    // Stopping also runs the callback given to start, so both values end at 0 here as well.
    return () => entrance.stop();
  }, [first, second]);
  // The order matters: the caller takes the first style for the button and the second for the
  // text.
  return [first, second].map((translateY) => ({ transform: [{ translateY }] }));
}
