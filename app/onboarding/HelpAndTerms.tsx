import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { t } from '../i18n/translator';
import { showHelpCenter } from '../services/helpdesk/actions';
import { TLText } from '../ui/text/TLText';
import { TouchArea } from '../ui/theme/TouchArea';
import { atoms } from '../ui/theme/theme';

interface Props {
  color: 'black' | 'gray40';
  style?: StyleProp<ViewStyle>;
}

/** What someone without an account can read: the help centre and the terms of service. */
export function HelpAndTerms({ color, style }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const link = (key: string, onPress: () => void) => (
    <TouchableOpacity accessibilityRole="link" onPress={onPress}>
      <TouchArea hitSlop={10} />
      <TLText style={[atoms.f6, atoms[color]]}>{t(key)}</TLText>
    </TouchableOpacity>
  );
  return (
    <View style={[atoms.flx_row, atoms.jcc, style]}>
      {link('launch.help', () => dispatch(showHelpCenter()))}
      <View style={[atoms.mh3, atoms[`bg_${color}`], { width: 1 }]} />
      {link('launch.terms', () => navigation.navigate('termsWebView'))}
    </View>
  );
}
