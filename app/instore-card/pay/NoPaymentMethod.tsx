/*
 * Takes the place of the card details for a consumer without a payment card: a framed notice and a
 * button to the screen that adds one.
 */
import { View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { DottedLine } from '../DottedLine';

const texts = 'POS.card.tolvenarCard.noPaymentMethod';

export function NoPaymentMethod({ isLoading }: { isLoading: boolean }) {
  const navigation = useNavigation();
  // While loading, the lack of a card may just mean that the list hasn't arrived, so the notice
  // waits.
  if (isLoading) return null;
  return (
    <View style={atoms.flx_grow}>
      <View style={[atoms.ba, atoms.b__strokeGray, atoms.br3, atoms.pa3, atoms.mt2]}>
        <TLText I18nId={`${texts}.heading`} style={[atoms.f5, atoms.b]} />
        <TLText I18nId={`${texts}.content`} style={[atoms.f6, atoms.mt1]} />
      </View>
      <DottedLine style={atoms.mv3} />
      <TLButton
        semiRounded
        I18nId={`${texts}.button`}
        style={atoms.mtauto}
        onPress={() => navigation.navigate('tolvenarCardAddNewCard')}
      />
    </View>
  );
}
