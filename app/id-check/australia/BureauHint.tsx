import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { openUrl } from '../../platform/links';
import { recordError } from '../../services/reporting/errors';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms } from '../../ui/theme/theme';
import { getRejectedBereaus } from '../store/selectors';

const creditBureaus = { EQUIFAX: 'Equifax', EXPERIAN: 'Experian', ILLION: 'Illion' };
const isKnown = (code: string): code is keyof typeof creditBureaus =>
  Object.hasOwn(creditBureaus, code);

/** Which credit reporting agencies could not confirm the profile. */
export function BureauHint({ style }: { style?: StyleProp<TextStyle> }) {
  const bureaus = useSelector(getRejectedBereaus);
  if (!bureaus) return null;
  return (
    <TLText style={[smallPrint, style]}>
      {t('idCheck.auCreditHeader.failureHint')}
      {bureaus.filter(isKnown).map((code, place) => (
        <Fragment key={code}>
          {place > 0 && ', '}
          <UnderlinedLink
            style={smallPrint}
            onPress={() => openUrl(settings.creditBureauSites[code]).catch(recordError)}
          >
            {creditBureaus[code]}
          </UnderlinedLink>
        </Fragment>
      ))}
      {t('idCheck.auCreditHeader.failureHint2')}
    </TLText>
  );
}

const smallPrint = [atoms.f7, atoms.gray40];
