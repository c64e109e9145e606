import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../base/navigation/table';
import { clearItems } from '../platform/storage';
import { restartApp } from '../platform/updates';
import { getIsDebugMenuEnabled } from '../services/flags/store/selectors';
import { recordError } from '../services/reporting/errors';
import { TLHeader } from '../ui/text/TLHeader';
import { atoms } from '../ui/theme/theme';
import { CodePushStatus } from './menu/CodePushStatus';
import { CollapsibleSection } from './menu/CollapsibleSection';
import { CrashReporting } from './menu/CrashReporting';
import { DeepLinkingTest } from './menu/DeepLinkingTest';
import { DeviceAndConsumerInfo } from './menu/DeviceAndConsumerInfo';
import { FavoritesLoginSettingsTesting } from './menu/FavoritesLoginSettingsTesting';
import { FeatureFlagsJson } from './menu/FeatureFlagsJson';
import { GhostCardTestingMenu } from './menu/GhostCardTestingMenu';
import { InAppBrowserTestingMenu } from './menu/InAppBrowserTestingMenu';
import { LoyaltyTestingMenu } from './menu/LoyaltyTestingMenu';
import { MenuButton } from './menu/MenuButton';
import { OrdersLoginSettingsTesting } from './menu/OrdersLoginSettingsTesting';
import { toggleInAppDebug } from './mock/heldCalls';

/** For testers, in every build and in English alone. What installs code or wipes data needs the debug menu's flag. */
export function TestingMenu({ navigation }: Pick<ScreenProps, 'navigation'>) {
  const isDebugMenuEnabled = useSelector(getIsDebugMenuEnabled);
  return (
    <View style={atoms.mt4}>
      <TLHeader style={atoms.mb2}>Show me the secrets</TLHeader>
      <CollapsibleSection title="Device & Consumer Info">
        <DeviceAndConsumerInfo />
      </CollapsibleSection>
      <CollapsibleSection title="Feature Flags JSON">
        <FeatureFlagsJson />
      </CollapsibleSection>
      <MenuButton onPress={() => navigation.navigate('debugFeatureFlags')}>
        Override Feature Flags
      </MenuButton>
      {isDebugMenuEnabled && (
        <CollapsibleSection title="Code Push">
          <CodePushStatus />
          <MenuButton onPress={() => navigation.navigate('codepush')}>
            Codepush for pull requests
          </MenuButton>
        </CollapsibleSection>
      )}
      <CollapsibleSection title="Crash Reporting">
        <CrashReporting />
      </CollapsibleSection>
      <CollapsibleSection title="Deep Linking">
        <DeepLinkingTest />
      </CollapsibleSection>
      <CollapsibleSection title="Favorites Testing Helpers">
        <FavoritesLoginSettingsTesting />
      </CollapsibleSection>
      <CollapsibleSection title="In-App Browser Testing Helpers">
        <InAppBrowserTestingMenu />
      </CollapsibleSection>
      <CollapsibleSection title="Orders Testing Helpers">
        <OrdersLoginSettingsTesting />
      </CollapsibleSection>
      <CollapsibleSection title="Ghost Card Testing Helpers">
        <GhostCardTestingMenu />
      </CollapsibleSection>
      <CollapsibleSection title="Loyalty Testing Helpers">
        <LoyaltyTestingMenu />
      </CollapsibleSection>
      <MenuButton onPress={toggleInAppDebug}>Toggle Orvanel</MenuButton>
      {isDebugMenuEnabled && (
        <MenuButton onPress={() => clearItems().then(restartApp, recordError)}>
          Clear Storage and Restart
        </MenuButton>
      )}
      <View style={atoms.h3} />
    </View>
  );
}
