import { nativeModule } from './nativeModule';

const host = nativeModule<{ setString(text: string): void }>('Clipboard');

/** Puts a text on the phone's clipboard. */
export const copy = (text: string): void => host.setString(text);
