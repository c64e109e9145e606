/*
 * Shows the conditions for linking a membership and offers two ways on: the button goes to the
 * stores, the link below it to the form. The screen keeps no state and sends nothing; both choices
 * are plain navigation.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { FlyerLogo } from './FlyerLogo';
import { TermsLine } from './TermsLine';

/**
 * The prefix of this screen's text keys. `TermsLine` gets it with `.terms` added and appends
 * `.text`, `.link` and `.cta` itself.
 */
const texts = 'consumer.flight.eligibilityCriteria';

export const FrequentFlyerEligibilityScreen = ({ navigation }: ScreenProps) => (
  <TLLoadingContainer scroll>
    <FlyerLogo />
    <TLHeader subheader={t(`${texts}.subheading`)}>{t('consumer.flight.title')}</TLHeader>
    <TermsLine terms={`${texts}.terms`} />
    <TLButton
      I18nId={`${texts}.ctaLeave`}
      style={atoms.mv3}
      onPress={() => navigation.navigate('stores')}
    />
    <View style={atoms.aic}>
      <TLBlueLink
        I18nId={`${texts}.ctaContinue`}
        onPress={() => navigation.navigate('updateFrequentFlyer')}
      />
    </View>
  </TLLoadingContainer>
);
