import { Text, View } from 'react-native';
import { type AppSettings, setSettings } from './settings';

export function AppRoot({ appSettings }: { appSettings: AppSettings }) {
  setSettings(appSettings);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>{appSettings.appName}</Text>
    </View>
  );
}
