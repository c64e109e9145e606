import 'react-native-get-random-values';

// Phones lack the browser's random numbers until the line above brings them.
export { randomBytes } from './randomBytes.web';
