import { Platform, processColor } from 'react-native';
import { nativeModule } from './nativeModule';

export interface ScannedCard {
  cardNumber?: string;
  cardholderName?: string;
  cvv?: string;
  /** 0 when it was not read. */
  expiryMonth?: number;
  /** Of two or four digits; 0 when it was not read. */
  expiryYear?: number;
  cardType?: string;
  redactedCardNumber?: string;
  postalCode?: string;
}

interface ScanOptions {
  usesCamera: boolean;
  detects: 'imageAndNumber';
  hidesLogo: boolean;
  showsActionBarIcon: boolean;
  offersManualEntry: boolean;
  /** Of the frame that the card is held into. */
  guideColor: string;
}

/** Reads a card with the camera, on a screen of its own. */
export interface CardScanner {
  /** On iOS alone: the first scan then opens sooner. */
  preload(): void;
  /** Fails when the consumer closes the scanner. */
  scan(options: ScanOptions): Promise<ScannedCard>;
}

const host = nativeModule<{ preload(): void; scan(options: object): Promise<ScannedCard> }>(
  'CardScanner',
);

export const cardScanner: CardScanner = {
  preload: () => host.preload(),
  scan: ({ guideColor, ...options }) =>
    host.scan({
      ...options,
      guideColor: Platform.OS === 'ios' ? processColor(guideColor) : guideColor,
    }),
};
