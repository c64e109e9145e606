import { nativeModule, onNativeEvent } from './nativeModule';

export interface DynamicLink {
  url: string;
}

type DynamicLinks = { getInitialLink(): Promise<DynamicLink | null> };
const name = 'DynamicLinksHelper';

/** The link that launched the app, if one did. */
export const launchingLink = async (): Promise<DynamicLink | null> =>
  nativeModule<DynamicLinks>(name).getInitialLink();

/** Links that arrive while the app runs. */
export const onDynamicLink = (listener: (link: DynamicLink) => void): (() => void) =>
  onNativeEvent(name, 'DynamicLink', listener);
