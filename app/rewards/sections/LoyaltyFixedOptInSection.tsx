/*
 * Offers enrollment in a panel fixed to the bottom, with the terms under the button. A press logs
 * the event and dispatches the enrollment request; an error in the loyalty status then appears
 * inside the button.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { AlertText } from '../../ui/text/AlertText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { LoyaltyOptInTerms } from '../opt-in/LoyaltyOptInTerms';
import { changeEnrollment } from '../store/actions';
import { getLoyaltyStatus } from '../store/selectors';

/** Lies over the lower edge of the hub. */
export function LoyaltyFixedOptInSection() {
  const dispatch = useDispatch();
  // The button stays enabled beside an error, so pressing it again is the way to retry.
  const { errorMessage } = useSelector(getLoyaltyStatus);

  // `changeEnrollment` is called without a context, so the request carries its default, "hub".
  function join() {
    ProductAnalytics.logEventWithProps('Loyalty V2 - Join Vimro Rewards - Pressed', {
      context: 'Fixed opt in section',
      currentScreen: 'Vimro Hub',
    });
    dispatch(changeEnrollment(true));
  }

  return (
    <View style={[panel, atoms.bg_white, atoms.br4, atoms.br__top, atoms.pa3]}>
      <TLButton fullWidth buttonV2 semiRounded type="primary" style={atoms.pv0} onPress={join}>
        <View>
          <TLText I18nId="loyaltyV2.optInButtonTitle" style={[atoms.f5, atoms.b, atoms.tc]} />
          {errorMessage ? (
            <AlertText style={[atoms.f7, atoms.tc, atoms.accessory5]}>{errorMessage}</AlertText>
          ) : null}
        </View>
      </TLButton>
      <LoyaltyOptInTerms />
    </View>
  );
}

/**
 * Absolute placement takes no room in the layout, so whatever scrolls beneath must leave space at
 * its own end.
 */
const panel = [
  atoms.absolute,
  atoms.left_0,
  atoms.right_0,
  atoms.bottom_0,
  atoms.bt,
  atoms.b__gray90,
];
