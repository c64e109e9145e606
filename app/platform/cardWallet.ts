import { nativeModule, onNativeEvent } from './nativeModule';

export type ApplePayCardEvent = [nonce: string, nonceSignature: string, certificates: string[]];

/** The phone's wallet, for the in-store card. Who backs out of its screens rejects with "User Cancelled". */
export interface TolvenarCardHelper extends GooglePay, AppleWallet {}

interface GooglePay {
  getActiveWalletId(): Promise<string>;
  getStableHardwareId(): Promise<string>;
  /** Gives the id of the card's new token. */
  startTokenization(
    name: string,
    address1: string,
    address2: string,
    city: string,
    state: string,
    postalCode: string,
    country: string,
    phone: string,
    opaquePaymentCard: string,
    displayName: string,
    lastDigits: string,
    network: string,
    tokenServiceProvider: string,
  ): Promise<string>;
  /** True when this token is active in this phone's wallet. */
  getTokenStatus(serviceProvider: string, referenceId: string): Promise<boolean>;
  showBuyWithGooglePay(): Promise<void>;
}

interface AppleWallet {
  /** Opens the sheet, which sends "ApplePayCardData" on its way. Settles when it closes: null after `cancelAddingCard`. */
  startAddingCard(
    cardholderName: string,
    primaryAccountSuffix: string,
  ): Promise<{ isCardAddedToWatch: boolean } | null>;
  /** Hands the open sheet the service's answer to its "ApplePayCardData". */
  finishAddingCard(data: object): void;
  cancelAddingCard(): void;
  presentCard(lastFour: string): Promise<void>;
  isCardInWallet(referenceIds: string[]): Promise<boolean>;
  isCardOnWatch(referenceIds: string[]): Promise<boolean>;
  hasDeactivatedCard(): Promise<boolean>;
  /** Opens the wallet at that card, where it can be removed. */
  findDeactivatedCard(): Promise<void>;
}

export const TolvenarCardHelper = nativeModule<TolvenarCardHelper>('TolvenarCardHelper');

/** Gives back the function that stops listening. */
export const onApplePayCardData = (listener: (event?: ApplePayCardEvent) => void) =>
  onNativeEvent('TolvenarCardHelper', 'ApplePayCardData', listener);
