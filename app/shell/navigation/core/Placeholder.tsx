import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { postAuthNext } from '../../../base/launch/actions';
import { promptRoutes } from '../../../base/navigation/promptRoutes';
import type { ScreenProps } from '../../../base/navigation/table';
import { signOut } from '../../../login/store/actions';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';

/** Stands in for a screen that is not built yet. */
export function Placeholder({ navigation }: ScreenProps) {
  const { routeName, params } = navigation.state;
  const dispatch = useDispatch();
  return (
    <ScrollView style={[atoms.bg_white, { flexGrow: 0 }]} contentContainerStyle={atoms.pa4}>
      <TLText style={[atoms.f3, atoms.b, atoms.mv4]}>{routeName}</TLText>
      <TLText style={[atoms.f6, atoms.mb4]}>{Object.entries(params ?? {}).map(tell)}</TLText>
      <TLButton onPress={navigation.goBack}>Back</TLButton>
      {promptRoutes.includes(routeName) && (
        <TLButton style={atoms.mt3} onPress={() => dispatch(postAuthNext())}>
          Next
        </TLButton>
      )}
      {routeName === 'profile' && (
        <TLButton style={atoms.mt3} onPress={() => dispatch(signOut())}>
          Log out
        </TLButton>
      )}
    </ScrollView>
  );
}

function tell([name, value]: [string, unknown]) {
  const isRecord = typeof value === 'object' && value !== null;
  const told = isRecord
    ? Object.keys(value).join(', ')
    : typeof value === 'function'
      ? '()'
      : value;
  return `${name}: ${told}\n`;
}
