import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { isLargePhone } from '../../shell/platformHelpers';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';

export const SloganPage = () => (
  <View style={[atoms.flx_i, atoms.jcc]}>
    {[0, 1, 2].map((line) => (
      <TLTitleText key={line} style={isLargePhone ? atoms.f0 : atoms.f1}>
        {`${t(`launch.taglines.0.${line}`)} `}
      </TLTitleText>
    ))}
    <TLText style={[atoms.f6, atoms.mt3]}>{t('launch.taglines.footnote')}</TLText>
  </View>
);
