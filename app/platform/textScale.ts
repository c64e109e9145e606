import { Dimensions } from 'react-native';

/** How much larger than usual the phone's owner has texts. A component that must follow a change asks `useTextScale`. */
export const textScale = () => Dimensions.get('window').fontScale;
