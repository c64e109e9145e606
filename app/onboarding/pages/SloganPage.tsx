/*
 * Shows the three lines of the slogan and a footnote in a view that scrolls when they don't fit.
 */
import { ScrollView, View } from 'react-native';
import { isSmallPhone, isVerySmallPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { titleSizes } from './titleSizes';

/** Where a larger slogan would leave no room for the note. */
const isSmall = isSmallPhone || isVerySmallPhone;

/**
 * The lines form one accessible header, so a screen reader takes them as one text; the space after
 * each line keeps their words apart.
 */
export const SloganPage = () => (
  <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.jcc]}>
    <View accessible accessibilityRole="header">
      {[0, 1, 2].map((line) => (
        <TLText key={line} allowFontScaling={!isSmall} style={[atoms.b, titleSizes.slogan]}>
          {`${t(`launch.taglines.0.${line}`)} `}
        </TLText>
      ))}
    </View>
    <TLText style={[atoms.f6, atoms.mt3]}>{t('launch.taglines.footnote')}</TLText>
  </ScrollView>
);
