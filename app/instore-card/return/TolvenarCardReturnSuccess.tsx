/*
 * Confirms a return to the consumer and offers a link to help about refunds. The optional order id
 * decides where the close button leads, and the country code from the store goes with the request
 * for help. The wording comes from translation keys under one shared prefix, so a change of text
 * is made in the translations and not here.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { openOrder } from '../../orders/openOrder';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { showHelpCenterReturnsAndRefunds } from '../../services/helpdesk/actions';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms, palette } from '../../ui/theme/theme';

const texts = 'POS.card.tolvenarCard.returnSuccess';

export function TolvenarCardReturnSuccess({ orderId }: { orderId?: string }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const countryCode = useSelector(getCountryCode);

  // With an id such as '7' closing opens that order. An undefined or empty id counts as no order,
  // and closing then goes one step back, so the button has an effect in both cases.
  function close() {
    if (orderId) openOrder(orderId);
    else navigation.goBack();
  }

  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <SafeAreaView edges={['top']} style={[atoms.bg_primary, atoms.br5, atoms.br__bottom]}>
        <TLCloseButton
          relative
          type="alternate"
          color={palette.black}
          testID="closeBtn"
          style={[atoms.asfe, atoms.ma2]}
          onPress={close}
        />
        <View style={[atoms.ph4, atoms.pt4, atoms.pb5]}>
          <TLText
            accessibilityRole="header"
            I18nId={`${texts}.header`}
            style={[atoms.f1, atoms.b]}
          />
          <TLText I18nId={`${texts}.primaryText`} style={[atoms.f4, atoms.mt3]} />
        </View>
      </SafeAreaView>
      <View style={atoms.pa4}>
        <TLText I18nId={`${texts}.secondaryText`} style={[atoms.f5, atoms.b]} />
        <TLText I18nId={`${texts}.footer`} style={[atoms.f5, atoms.mt3]}>
          <UnderlinedLink
            I18nId={`${texts}.cta`}
            style={[atoms.f5]}
            onPress={() => dispatch(showHelpCenterReturnsAndRefunds(countryCode))}
          />
        </TLText>
      </View>
    </View>
  );
}
