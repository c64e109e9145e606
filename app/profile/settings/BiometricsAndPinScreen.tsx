/*
 * Shows the quick-login switches under a title that also opens the testing menu. `useSecretTaps`
 * gets each tap on the title and says when the menu is to be shown; the menu then appears below
 * the switches.
 */
import { Pressable } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { TestingMenu } from '../../devtools/TestingMenu';
import { useSecretTaps } from '../../devtools/useSecretTaps';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { QuickLoginSwitches } from './QuickLoginSwitches';

export function BiometricsAndPinScreen({ navigation }: ScreenProps) {
  const { isMenuShown, tap } = useSecretTaps();
  // The pressable area is no accessibility element and is left out of the tab order, so the title
  // isn't offered as a button. The text can't be selected, or quick taps would mark it.
  return (
    <TLLoadingContainer scroll>
      <Pressable accessible={false} tabIndex={-1} style={atoms.mb3} onPress={tap}>
        <TLTitleText I18nId="consumer.settings.biometricsAndPin" selectable={false} />
      </Pressable>
      <QuickLoginSwitches biometricsLabel="Log in using Biometrics" pinLabel="Log in using a PIN" />
      {isMenuShown && <TestingMenu navigation={navigation} />}
    </TLLoadingContainer>
  );
}
