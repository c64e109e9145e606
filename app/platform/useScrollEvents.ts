import type { ScrollViewProps } from 'react-native';

export type ScrollProps = ScrollViewProps & { onRefresh?: (() => void) | null };

/** Takes and gives the properties of a list or pager, so that its drags, snaps and refreshes work in the browser too. */
export const useScrollEvents = <Props extends ScrollProps>(props: Props): Props => props;
