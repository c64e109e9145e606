import { LayoutAnimation } from 'react-native';

/** What the next drawing moves, adds or takes away does so softly. */
export const easeNextLayout = (): void => LayoutAnimation.easeInEaseOut();
