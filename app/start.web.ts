/*
 * Registers the app, then runs it in the page's `root` element once the fonts have loaded.
 */
import { AppRegistry } from 'react-native';
import { appSettings } from './platform/host';
import { setup } from './shell/setup';
import { loadFonts } from './ui/theme/fonts';

AppRegistry.registerComponent('TolvenarMobile', setup);
await loadFonts();
AppRegistry.runApplication('TolvenarMobile', {
  rootTag: document.getElementById('root'),
  initialProps: { appSettings: appSettings() },
});
