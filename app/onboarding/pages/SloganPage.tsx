import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { titleSizes } from './titleSizes';

export const SloganPage = () => (
  <View style={[atoms.flx_i, atoms.jcc]}>
    {[0, 1, 2].map((line) => (
      <TLTitleText key={line} style={titleSizes.slogan}>
        {`${t(`launch.taglines.0.${line}`)} `}
      </TLTitleText>
    ))}
    <TLText style={[atoms.f6, atoms.mt3]}>{t('launch.taglines.footnote')}</TLText>
  </View>
);
