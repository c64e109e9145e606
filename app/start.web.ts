import { AppRegistry } from 'react-native';
import { appSettings } from './platform/host';
import { setup } from './shell/setup';

AppRegistry.registerComponent('TolvenarMobile', setup);
AppRegistry.runApplication('TolvenarMobile', {
  rootTag: document.getElementById('root'),
  initialProps: { appSettings: appSettings() },
});
