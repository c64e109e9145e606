import { ScrollView } from 'react-native';
import { isSmallPhone, isVerySmallPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { titleSizes } from './titleSizes';

/** Where a larger slogan would leave no room for the note. */
const isSmall = isSmallPhone || isVerySmallPhone;

export const SloganPage = () => (
  <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.jcc]}>
    {[0, 1, 2].map((line) => (
      <TLTitleText key={line} allowFontScaling={!isSmall} style={titleSizes.slogan}>
        {`${t(`launch.taglines.0.${line}`)} `}
      </TLTitleText>
    ))}
    <TLText style={[atoms.f6, atoms.mt3]}>{t('launch.taglines.footnote')}</TLText>
  </ScrollView>
);
