import { nativeModule } from './nativeModule';

interface VerificationScan {
  /** "scanned" when a card was read. */
  action: string;
  payload?: {
    number?: string;
    expiryMonth?: string;
    expiryYear?: string;
    cvc?: string;
    cardholderName?: string;
    /** It looked like a real card. */
    isCardValid?: boolean;
  };
}

/** Reads a card with the camera, and judges whether it is a real one. */
export interface VerificationScanner {
  isSupported(): Promise<boolean>;
  scan(): Promise<VerificationScan>;
}

const host = nativeModule<{
  isSupported(): Promise<boolean>;
  scan(
    firstDigits: string | null,
    lastDigits: string | null,
    needsExpiry: boolean,
  ): Promise<VerificationScan>;
}>('CardVerification');

export const verificationScanner: VerificationScanner = {
  isSupported: () => host.isSupported(),
  scan: () => host.scan(null, null, false),
};
