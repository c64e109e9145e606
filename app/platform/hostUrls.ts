import { nativeModule, onNativeEvent } from './nativeModule';

const name = 'NativeOpenURL';

/** Asks the host for its next address. It keeps those that come before, and hands over one for each call. */
export const rnReady = () => nativeModule<{ rnReady(): void }>(name).rnReady();

export const onHostUrl = (listener: (event: { url: string }) => void): (() => void) =>
  onNativeEvent(name, 'NativeOpenURL', listener);
