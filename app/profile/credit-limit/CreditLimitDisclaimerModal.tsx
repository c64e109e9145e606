/*
 * Explains the amount available to spend in a modal. In the US the text is put together from two
 * translations with a help center link between them; elsewhere it is a single text without a link.
 * The wrapper's own close button is switched off, because the header row brings one that goes
 * back.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLModalWrapper } from '../../ui/modals/TLModalWrapper';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { getCountryCode } from '../store/consumerSelectors';

/** The older of two explanations of the amount available to spend. */
export function CreditLimitDisclaimerModal() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isUS = useSelector(getCountryCode) === 'US';
  // Put behind 'title' and 'text', which become 'title-US' and 'text-US' in the US and stay as
  // they are elsewhere.
  const suffix = isUS ? '-US' : '';
  // The keys 'helpCenter' and 'text2-US' need no suffix, as they are read just in the US branch.
  const text = (key: string) => t(`creditLimit.disclaimerModal.${key}`);

  return (
    <TLModalWrapper showCloseButton={false}>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.ph3, atoms.pt3]}>
        <TLText accessibilityRole="header" style={[atoms.f4, atoms.b, atoms.flx_i]}>
          {text(`title${suffix}`)}
        </TLText>
        <TLCloseButton relative type="thicker" color={palette.black} onPress={navigation.goBack} />
      </View>
      <TLText style={[atoms.f5, atoms.tc, atoms.ph3, atoms.pt3, atoms.pb4]}>
        {text(`text${suffix}`)}
        {isUS && (
          <>
            <TLBlueLink nested style={atoms.f5} onPress={() => dispatch(showHelpCenter())}>
              {text('helpCenter')}
            </TLBlueLink>
            {text('text2-US')}
          </>
        )}
      </TLText>
    </TLModalWrapper>
  );
}
