import { ScrollView, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { screenSizeClasses } from '../../ui/theme/screenSize';
import { atoms } from '../../ui/theme/theme';
import { NewCardPicture } from '../pictures/setupPictures';
import { BenefitPicture } from '../pictures/shopPictures';
import { useCardEvents } from '../useCardEvents';

const texts = 'POS.card.tolvenarCard.upgrade';

const benefits = [
  { text: 'EASIER_TO_USE_IN_STORE', picture: 'tap' },
  { text: 'SHOP_AT_MORE_LOCATION', picture: 'shop' },
  { text: 'FRESH_NEW_CARD_DESIGN', picture: 'design' },
] as const;

const isLow = screenSizeClasses.isSmallPhone || screenSizeClasses.isMediumPhone;

/** What is new, for a consumer whose wallet holds a deactivated card. */
export function TolvenarCardUpgradeContainer() {
  const navigation = useNavigation();
  const log = useCardEvents('Viewed Tolvenar Card Upgrade');

  function upgrade() {
    log('Pressed - Tolvenar Upgrade Card');
    navigation.navigate('tolvenarCardAddToWallet', { skipIdRequest: true });
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <ScrollView>
        <TLText
          accessibilityRole="header"
          testID="addCardUpgradePrompt"
          I18nId={`${texts}.heading`}
          style={[isLow ? atoms.f3 : atoms.f2, atoms.b, atoms.ph3, atoms.pt3]}
        />
        <View style={[atoms.mv2, { height: isLow ? 150 : 200 }]}>
          <NewCardPicture fills={!isLow} />
        </View>
        <View style={atoms.ph3}>
          <TLText
            testID="addCardUpgradeSubHeading"
            I18nId={`${texts}.subHeading`}
            style={[atoms.f4, atoms.b]}
          />
          {benefits.map(({ text, picture }) => (
            <View key={text} style={[atoms.flx_row, atoms.aic, atoms.mt3]}>
              <View style={{ width: 56, height: 56 }}>
                <BenefitPicture name={picture} />
              </View>
              <View style={[atoms.flx_i, atoms.ml3]}>
                <TLText I18nId={`${texts}.${text}.title`} style={[atoms.f5, atoms.b]} />
                <TLText I18nId={`${texts}.${text}.text`} style={[atoms.f6, atoms.gray40]} />
              </View>
            </View>
          ))}
        </View>
      </ScrollView>
      <TLButton
        semiRounded
        testID="requestBtn"
        I18nId={`${texts}.button`}
        style={[atoms.mh3, atoms.mv3]}
        onPress={upgrade}
      />
    </SafeAreaView>
  );
}
