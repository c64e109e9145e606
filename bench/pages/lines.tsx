import { AppRegistry, FlatList, Text } from 'react-native';
import { longestPause } from './longestPause';

Object.assign(window, { bench: { longestPause } });

const lines = Array.from({ length: 1000 }, (_, index) => `Line ${index + 1}`);

const List = () => (
  <FlatList
    data={lines}
    keyExtractor={(line) => line}
    renderItem={({ item }) => <Text style={{ height: 60 }}>{item}</Text>}
    style={{ height: innerHeight }}
  />
);

AppRegistry.registerComponent('Lines', () => List);
AppRegistry.runApplication('Lines', { rootTag: document.getElementById('root') });
