import { ScrollView, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { NewCardPicture } from '../pictures/setupPictures';
import { useCardEvents } from '../useCardEvents';
import { FindDeactivatedTolvenarCard } from '../wallet/walletBridge';

const texts = 'POS.card.tolvenarCard.upgradeCompleted';

export function TolvenarCardUpgradeCompletedModal() {
  const navigation = useNavigation();
  const log = useCardEvents('Viewed Completed Tolvenar Upgrade');
  const showCard = () => navigation.navigate('tolvenarCardAvailableStack');

  function removeOldCard() {
    // Two blanks: reports are filtered by it.
    log('Pressed -  Remove Deactivated Tolvenar Card');
    showCard();
    FindDeactivatedTolvenarCard();
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLCloseButton
        relative
        accessibilityLabel="completed tolvenar upgrade"
        style={[atoms.asfe, atoms.ma2]}
        onPress={showCard}
      />
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph4, atoms.pb3]}>
        <TLText
          accessibilityRole="header"
          I18nId={`${texts}.heading`}
          style={[atoms.f2, atoms.b]}
        />
        <TLText I18nId={`${texts}.subHeading`} style={[atoms.f5, atoms.mt3]} />
        <View style={[atoms.flx_i, atoms.bb, atoms.b__strokeGray]}>
          <NewCardPicture fills={false} />
        </View>
        <TLText I18nId={`${texts}.title`} style={[atoms.f5, atoms.b, atoms.tc, atoms.mv3]} />
        <TLButton semiRounded I18nId={`${texts}.button.remove`} onPress={removeOldCard} />
        <TLButton
          semiRounded
          type="transparent-dark"
          I18nId={`${texts}.button.continue`}
          style={atoms.mt2}
          onPress={showCard}
        />
      </ScrollView>
    </SafeAreaView>
  );
}
