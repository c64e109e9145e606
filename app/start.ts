/*
 * Registers the app's root, with the URL polyfill loaded before everything else.
 */
import 'react-native-url-polyfill/auto';
import { AppRegistry } from 'react-native';
import { setup } from './shell/setup';

AppRegistry.registerComponent('TolvenarMobile', setup);
