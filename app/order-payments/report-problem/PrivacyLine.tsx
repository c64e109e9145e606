/*
 * Draws the privacy sentence in three translated pieces, the middle one a link that opens the
 * privacy page.
 */
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { Paragraph } from '../../ui/text/Paragraph';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms } from '../../ui/theme/theme';

export function PrivacyLine() {
  const navigation = useNavigation();
  return (
    <Paragraph I18nId="orders.reportProblem.privacyHint" style={[small, atoms.tc]}>
      <UnderlinedLink
        I18nId="orders.reportProblem.privacyHint2"
        style={small}
        onPress={() => navigation.navigate('privacyWebView')}
      />
      {t('orders.reportProblem.privacyHint3')}
    </Paragraph>
  );
}

/**
 * Given to the paragraph and the link alike, so that the sentence looks of one piece.
 */
const small = [atoms.f7, atoms.gray40];
