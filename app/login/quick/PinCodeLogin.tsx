import { useEffect } from 'react';
import { AccessibilityInfo, TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { BiometricIcon } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getIsOffline } from '../../services/device/store/selectors';
import { TLPinCodeContainer } from '../../ui/codes/TLPinCodeContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { BiometricAuth } from '../credentials/BiometricAuth';
import { pinCodeLogin, touchIDLogin } from '../store/actions';
import { getIsFetchingAuth, getIsTouchIDEnabled } from '../store/selectors';
import { usePinWait } from './usePinWait';

declare global {
  interface RouteParameters {
    pinCodeLogin: {
      /** What went wrong with the last PIN: a few words that fit one line, or a sentence below. */
      heading?: string;
      subHeading?: string;
    };
  }
}

/** Lies over the launch screen, to which it leads back. */
export function PinCodeLogin({
  navigation,
  heading: failure,
  subHeading = t('login.pinCodeLoginContainer.subHeading'),
}: ScreenProps<'pinCodeLogin'>) {
  const isOffline = useSelector(getIsOffline);
  const heading = failure ?? t(isOffline ? 'errors.noConnection' : 'login.header');
  const wait = usePinWait();
  const { params } = navigation.state;
  useEffect(() => {
    // Each wrong PIN brings new parameters, with the same text.
    const failure = params?.heading ?? params?.subHeading;
    if (failure) AccessibilityInfo.announceForAccessibility(failure);
  }, [params]);
  const isLoading = useSelector(getIsFetchingAuth);
  const isTouchIDEnabled = useSelector(getIsTouchIDEnabled);
  const dispatch = useDispatch();

  const forgotCode = () => {
    navigation.goBack();
    ProductAnalytics.logEvent('Forgot Password - ForgotCode - Clicked');
  };

  return (
    <TLPinCodeContainer
      heading={heading}
      subHeading={wait ? t('login.pinCodeLoginContainer.wait', { wait }) : subHeading}
      isLoading={isLoading}
      isFullScreen
      isWrongPin={Boolean(wait) || heading === t('login.pinCodeLoginContainer.incorrectPin')}
      isWelcomeBack={heading === t('login.header')}
      onPinFilled={(pin) => dispatch(pinCodeLogin(pin))}
      backComponent={
        <View style={[atoms.flx_row, atoms.aic, atoms.jcc, atoms.mt3]}>
          <TouchableOpacity accessibilityRole="button" style={shrinking} onPress={forgotCode}>
            <TLText style={[atoms.f5, atoms.b, isTouchIDEnabled ? atoms.tr : atoms.tc]}>
              {t('login.pinCodeLoginContainer.forgotCode')}
            </TLText>
          </TouchableOpacity>
          {isTouchIDEnabled && <BiometricChoice onPress={() => dispatch(touchIDLogin())} />}
        </View>
      }
    />
  );
}

const shrinking = { flexShrink: 1 };

const BiometricChoice = ({ onPress }: { onPress: () => void }) => (
  <>
    <View style={[atoms.ass, atoms.mh3, atoms.bg_midGray, { width: 1 }]} />
    <TouchableOpacity
      accessibilityRole="button"
      style={[shrinking, atoms.flx_row, atoms.aic]}
      onPress={onPress}
    >
      <TLText style={[atoms.f5, atoms.b, atoms.secondary, atoms.mr2, shrinking]}>
        {t('login.pinCodeLoginContainer.useBiometrics', {
          authenticationMethod: BiometricAuth.authenticationMethod(),
        })}
      </TLText>
      <BiometricIcon size={40} backgroundColor={palette.primary} noText />
    </TouchableOpacity>
  </>
);
