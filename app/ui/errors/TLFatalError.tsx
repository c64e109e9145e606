import { ScrollView } from 'react-native';
import { t } from '../../i18n/translator';
import { TLButton } from '../buttons/TLButton';
import { TLHeader } from '../text/TLHeader';
import { TLText } from '../text/TLText';
import { clearOfBar } from '../theme/clearOfBar';
import { atomSizes, atoms } from '../theme/theme';

const paragraphs = [
  'sharedComponents.fatalError.encountered',
  'sharedComponents.fatalError.support',
  'sharedComponents.fatalError.restartWithTabs',
];

/** In place of a part of the app that can't be drawn. */
export const TLFatalError = ({ onBack }: { onBack?: () => void }) => (
  <ScrollView style={[atoms.flx_i, atoms.bg_white]} contentContainerStyle={page}>
    <TLHeader>{t('sharedComponents.fatalError.sorry')}</TLHeader>
    {paragraphs.map((key) => (
      <TLText key={key} I18nId={key} style={[atoms.f5, atoms.mt3]} />
    ))}
    {onBack && (
      <TLButton style={atoms.mt4} onPress={onBack}>
        {t('sharedComponents.fatalError.back')}
      </TLButton>
    )}
  </ScrollView>
);

const page = [atoms.flx_grow, atoms.jcc, atoms.pa4, clearOfBar(atomSizes.pa4)];
