import { Fragment, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { getLegalBlurb, type LegalInsertion } from '../../i18n/legal/getLegalBlurb';
import { currentLocale, t } from '../../i18n/translator';
import { termsApproved } from '../../profile/store/consumerActions';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getCRPEnabled } from '../../register/store/selectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { TLLogo } from '../brand/TLLogo';
import { TLButton } from '../buttons/TLButton';
import { TLBlueLink } from '../text/TLBlueLink';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLModalWrapper } from './TLModalWrapper';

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
  const countryCode = useSelector(getCountryCode);
  const isCRPEnabled = useSelector(getCRPEnabled);
  const hasContinued = useRef(false);

  const blurb = (pieces: readonly string[], ...insertions: LegalInsertion[]) =>
    pieces.map((piece, place) => {
      const insertion = insertions[place];
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Fragment key={place}>
          {piece}
          {typeof insertion === 'object' ? (
            <TLText
              accessibilityRole="link"
              style={[atoms.f5, atoms.b, atoms.underline]}
              onPress={() => navigation.navigate(insertion.route)}
            >
              {insertion.name}
            </TLText>
          ) : (
            insertion
          )}
        </Fragment>
      );
    });

  function agree() {
    const onContinue = navigation.state.params?.onContinue;
    if (!onContinue) {
      EventTracker.trackEvent('reg_terms_accepted');
      EventTracker.trackEvent('gtag_reg_terms_accepted');
      dispatch(termsApproved());
    } else if (!hasContinued.current) {
      hasContinued.current = true;
      EventTracker.trackEvent('id_check_terms_accepted');
      onContinue();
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
        <TLText style={[atoms.f5, atoms.asc, atoms.mt4, atoms.mb4]}>
          {getLegalBlurb(blurb, countryCode, currentLocale(), isCRPEnabled)}
        </TLText>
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
