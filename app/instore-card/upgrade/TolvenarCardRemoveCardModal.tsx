import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';
import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { EventTracker } from '../../services/analytics/EventTracker';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { CardErrorPicture } from '../pictures/setupPictures';
import { useCardEvents } from '../useCardEvents';
import { FindDeactivatedTolvenarCard } from '../wallet/walletBridge';

const texts = 'POS.card.tolvenarCard.removeTerminatedCard';

/** A link leads here. */
export function TolvenarCardRemoveCardModal({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const log = useCardEvents('Viewed Tolvenar Upgrade Remove Card');

  function close() {
    dispatch(postAuthNext());
    navigation.goBack();
  }

  function removeOldCard() {
    EventTracker.trackEvent('tolvenar_remove_deactivated_card_click');
    log('Clicked - Remove Deactivated Tolvenar Card');
    close();
    FindDeactivatedTolvenarCard();
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLCloseButton
        relative
        small
        color={palette.black}
        accessibilityLabel="close tolvenar remove terminated card"
        style={[atoms.asfe, atoms.ma2]}
        onPress={close}
      />
      <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph4]}>
        <View style={{ width: 240, height: 200, flexShrink: 1 }}>
          <CardErrorPicture />
        </View>
        <TLText
          accessibilityRole="header"
          I18nId={`${texts}.heading`}
          style={[atoms.f3, atoms.b, atoms.tc, atoms.mv3]}
        />
        <TLText I18nId={`${texts}.subHeading`} style={[atoms.f5, atoms.tc]} />
      </View>
      <TLButton
        semiRounded
        I18nId={`${texts}.button.remove`}
        style={[atoms.mh4, atoms.mv3]}
        onPress={removeOldCard}
      />
    </SafeAreaView>
  );
}
