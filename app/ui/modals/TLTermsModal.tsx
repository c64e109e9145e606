/*
 * Shows the logo, the legal text and the choice to agree or to leave. The route parameter
 * `onContinue` splits the agreement in two: without it two events are tracked and `termsApproved`
 * is dispatched, with it one event is tracked, the callback runs and the modal goes back.
 * Disagreeing goes back in both cases, with no event and no action.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { termsApproved } from '../../profile/store/consumerActions';
import { EventTracker } from '../../services/analytics/EventTracker';
import { TLLogo } from '../brand/TLLogo';
import { TLButton } from '../buttons/TLButton';
import { LegalBlurb } from '../text/LegalBlurb';
import { TLBlueLink } from '../text/TLBlueLink';
import { atoms } from '../theme/theme';
import { TLModalWrapper } from './TLModalWrapper';

/**
 * Merges this route into the global interface, so that its name, given to `useNavigation` below,
 * stands for typed parameters.
 */
declare global {
  interface RouteParameters {
    idCheckTermsModal: {
      onContinue: () => void;
    };
  }
}

/**
 * The consumer agrees to the terms. Opened with the parameter `onContinue` it closes itself; without it the sign-up,
 * which waits for the answer, closes it.
 */
export function TLTermsModal() {
  const navigation = useNavigation<'idCheckTermsModal'>();
  const dispatch = useDispatch();
  // A ref and not state, because it changes at once: a second press before the next render already
  // finds it true.
  const hasContinued = useRef(false);

  function agree() {
    // Read at the time of the press; the parameters may be missing altogether, as in the sign-up.
    const onContinue = navigation.state.params?.onContinue;
    if (!onContinue) {
      EventTracker.trackEvent('reg_terms_accepted');
      EventTracker.trackEvent('gtag_reg_terms_accepted');
      dispatch(termsApproved());
    } else if (!hasContinued.current) {
      // Set before the callback, so that a further press is ignored whatever `onContinue` does.
      hasContinued.current = true;
      EventTracker.trackEvent('id_check_terms_accepted');
      onContinue();
      // Comes last, so the callback runs while the modal is still open.
      navigation.goBack();
    }
  }

  return (
    <TLModalWrapper showCloseButton={false}>
      <View style={[atoms.bg_primary, atoms.br3, atoms.ph3, atoms.pv4]}>
        <View
          accessible
          accessibilityRole="header"
          accessibilityLabel={t('sharedComponents.termsOfService')}
        >
          <TLLogo style={[atoms.w_100, atoms.asc]} />
        </View>
        <LegalBlurb
          style={[atoms.f5, atoms.asc, atoms.mt4, atoms.mb4]}
          linkStyle={[atoms.f5, atoms.b]}
        />
        <TLButton type="transparent-dark" onPress={agree}>
          {t('sharedComponents.termsAgree')}
        </TLButton>
        <View style={[atoms.aic, atoms.mt3]}>
          <TLBlueLink style={atoms.black} onPress={navigation.goBack}>
            {t('sharedComponents.termsDisagree')}
          </TLBlueLink>
        </View>
      </View>
    </TLModalWrapper>
  );
}
