export { TextInput as HintedTextInput } from 'react-native';
