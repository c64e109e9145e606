import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('Empty', () => () => <Text>Hello</Text>);
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });
