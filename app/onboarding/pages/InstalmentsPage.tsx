/*
 * Draws a title, four pills with the texts `launch.taglines.3.0` to `launch.taglines.3.3`, and a
 * footnote below them. The pills and the title take their font sizes from `titleSizes`, so they
 * change together with the phone's class.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { PageTitle } from './PageTitle';
import { titleSizes } from './titleSizes';

export const InstalmentsPage = () => (
  <View style={atoms.flx_i}>
    <PageTitle>{t('launch.taglines.3.title')}</PageTitle>
    <View style={[atoms.flx_i, atoms.jcc]}>
      {[0, 1, 2, 3].map((instalment) => (
        <View key={instalment} style={pill}>
          <TLText style={[titleSizes.label, atoms.b]}>
            {t(`launch.taglines.3.${instalment}`)}
          </TLText>
        </View>
      ))}
      <TLText style={[atoms.f6, atoms.mt2]}>{t('launch.taglines.footnote')}</TLText>
    </View>
  </View>
);

/**
 * Read only when the component renders, so it can stand below it.
 */
const pill = [atoms.asfs, atoms.ph3, atoms.mb2, atoms.bg_primary, rounded(40)];
