import { useWindowDimensions } from 'react-native';

/** How much larger than usual the phone's owner wants texts: what holds one in a fixed height grows along. */
export const useTextScale = () => Math.max(useWindowDimensions().fontScale, 1);
