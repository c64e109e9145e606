import { nativeModule, onNativeEvent } from './nativeModule';

export interface LinkSuccess {
  publicToken?: string;
}

export interface LinkExit {
  /** Absent, or without a code, when the consumer closed the window. */
  error?: { code?: string; message?: string } | null;
}

export type LinkOutcome = { success: LinkSuccess } | { exit: LinkExit };

export interface LinkEvent {
  event: string;
  metadata?: object;
}

/** The window of the outside service in which consumers open their bank accounts to us. */
export interface BankLinking {
  open(token: string): Promise<LinkOutcome>;
  /** Gives back the function that stops listening. */
  onEvent(listener: (event: LinkEvent) => void): () => void;
}

const host = nativeModule<Pick<BankLinking, 'open'>>('BankLinkHelper');

export const bankLinking: BankLinking = {
  open: async (token) => host.open(token),
  onEvent: (listener) => onNativeEvent('BankLinkHelper', 'bankLinkEvent', listener),
};
