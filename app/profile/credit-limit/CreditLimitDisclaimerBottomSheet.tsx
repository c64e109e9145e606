/*
 * Explains in a bottom sheet how the amount available to spend comes about, with two numbered
 * reasons and a link that dispatches the help center action. The country code in the store picks
 * the US or the general wording for the title, the main text and the description above the
 * reasons; the remaining texts are shared.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { getCountryCode } from '../store/consumerSelectors';

/** How the amount available to spend is set. */
export function CreditLimitDisclaimerBottomSheet() {
  const dispatch = useDispatch();
  const isUS = useSelector(getCountryCode) === 'US';
  const text = (key: string) => t(`creditLimit.disclaimerModal.${key}`);
  // For keys whose US form has -US behind it: 'title' becomes 'title-US'. The main text breaks
  // this pattern with 'text-new-US', so it picks its key by itself.
  const textByCountry = (key: string) => text(isUS ? `${key}-US` : key);
  // Each text is also the React key of its line, so the two must differ.
  const reasons = [text('howReason1'), text('howReason2')];

  return (
    <TLBottomSheet scroll hidePill showCloseButton title={textByCountry('title')}>
      <View style={sheetBody}>
        <TLText style={atoms.f5}>{text(isUS ? 'text-new-US' : 'text')}</TLText>
        <TLDottedLine style={atoms.mv3} />
        <TLText style={[atoms.f5, atoms.b]}>{text('howReasonsTitle')}</TLText>
        <TLText style={[atoms.f5, atoms.mt2]}>{textByCountry('howReasonDescription')}</TLText>
        {reasons.map((reason, place) => (
          <View key={reason} style={[atoms.flx_row, atoms.mt2]}>
            <TLText
              style={[atoms.f5, atoms.b, atoms.mr1, { minWidth: atomSizes.w1 }]}
            >{`${place + 1}.`}</TLText>
            <TLText style={[atoms.f5, atoms.flx_i]}>{reason}</TLText>
          </View>
        ))}
        <TLText style={[atoms.f5, atoms.mt3, atoms.mb2]}>
          {text('howReasonHelp')}
          <TLBlueLink nested style={atoms.f5} onPress={() => dispatch(showHelpCenter())}>
            {text('howReasonLink')}
          </TLBlueLink>
        </TLText>
      </View>
    </TLBottomSheet>
  );
}
