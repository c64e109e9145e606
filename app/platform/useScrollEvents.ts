import type { ScrollViewProps } from 'react-native';

/** Takes and gives the properties of a list or pager, so that its drags and snaps work in the browser too. */
export const useScrollEvents = <Props extends ScrollViewProps>(props: Props): Props => props;
