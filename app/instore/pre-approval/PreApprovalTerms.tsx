/*
 * Draws one paragraph of small print that is a link as a whole: a press on it opens
 * `termsWebView`. The middle part is nested text, so it changes colour without breaking the line.
 */
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export function PreApprovalTerms() {
  const navigation = useNavigation();
  return (
    <TLText
      accessibilityRole="link"
      style={[atoms.f7, atoms.tj, atoms.darkestGray, atoms.ma3]}
      onPress={() => navigation.navigate('termsWebView')}
    >
      {t('preApprovals.terms.part1')}
      <TLText style={[atoms.f7, atoms.secondary]} I18nId="preApprovals.terms.part2" />
      {t('preApprovals.terms.part3')}
    </TLText>
  );
}
