import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { StoresScrollView } from '../../shop/StoresScrollView';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLMarkupText } from '../../ui/text/TLMarkupText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DottedLine } from '../DottedLine';
import { isRoomyPhone } from '../isRoomyPhone';
import { WatchPicture } from '../pictures/WatchPicture';
import { loadTolvenarCardTab, setUpTolvenarCardOnPhone } from '../store/actions';

interface AddedCard {
  isCardAddedToWatch?: boolean;
  onClose?: () => void;
}

declare global {
  interface RouteParameters {
    tolvenarCardAddCardSuccessModal: AddedCard;
    /** Not read there. */
    tolvenarCardUpgradeCompletedModal: AddedCard;
  }
}

export function TolvenarCardAddCardSuccessModal({
  navigation,
  isCardAddedToWatch = false,
  onClose = () => navigation.goBack(),
}: ScreenProps<'tolvenarCardAddCardSuccessModal'>) {
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      {isCardAddedToWatch ? <OnWatch onClose={onClose} /> : <OnPhone onClose={onClose} />}
    </SafeAreaView>
  );
}

function OnWatch({ onClose }: { onClose: () => void }) {
  const dispatch = useDispatch();
  const texts = 'POS.card.tolvenarCard.setupComplete.appleWatch';

  function addToPhone() {
    dispatch(loadTolvenarCardTab());
    dispatch(setUpTolvenarCardOnPhone());
  }

  return (
    <View style={[atoms.flx_i, atoms.pa4]}>
      <TLCloseButton onPress={onClose} />
      <View style={[atoms.flx_i, atoms.mv3]}>
        <WatchPicture />
      </View>
      <TLText accessibilityRole="header" I18nId={`${texts}.title`} style={[atoms.f3, atoms.b]} />
      <TLText I18nId={`${texts}.text`} style={[atoms.f5, atoms.mt3, atoms.mb4]} />
      <TLButton semiRounded I18nId={`${texts}.button`} onPress={addToPhone} />
    </View>
  );
}

function OnPhone({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const texts = 'POS.card.addCardSuccess';
  return (
    <>
      <View style={header}>
        <TLText accessibilityRole="header" I18nId={`${texts}.header`} style={[atoms.f5, atoms.b]} />
        <TLCloseButton relative onPress={onClose} />
      </View>
      <ScrollView>
        <View style={[atoms.ph3, atoms.pt3]}>
          <TLText I18nId={`${texts}.title`} style={[isRoomyPhone ? atoms.f2 : atoms.f3, atoms.b]} />
          <TLMarkupText style={[atoms.f5, atoms.mv3]}>{t(`${texts}.body`)}</TLMarkupText>
          <DottedLine />
        </View>
        <StoresScrollView />
      </ScrollView>
      <View style={atoms.pa3}>
        <TLButton semiRounded I18nId={`${texts}.payNowBtn`} onPress={onClose} />
        {isRoomyPhone && (
          <TLButton
            semiRounded
            type="transparent-dark"
            I18nId={`${texts}.shopBtn`}
            style={atoms.mt2}
            onPress={() => navigation.navigate('storeLocationsModal', { fromWalletTab: true })}
          />
        )}
      </View>
    </>
  );
}

const header = [
  atoms.flx_row,
  atoms.aic,
  atoms.jcsb,
  atoms.pa2,
  atoms.pl3,
  atoms.bb,
  atoms.b__strokeGray,
];
