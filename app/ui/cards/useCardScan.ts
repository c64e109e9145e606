/*
 * Asks for the camera, runs one of two scanners as a feature flag decides, and hands what was read
 * to the form's callback. Both scanners end in the same `ScannedCard`, which `fieldsOf` turns into
 * the form's fields. A refused camera or a scan without a card ends before the callback.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isIOS } from '../../base/platformHelpers';
import type { NewCard } from '../../payment-methods/store/records';
import { type CameraRationale, requestCamera } from '../../platform/cameraPermission';
import { cardScanner, type ScannedCard } from '../../platform/cardScanner';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
import { verificationScanner } from '../../platform/verificationScanner';
import { getBouncerCardOcrEnabled } from '../../services/flags/store/selectors';
import { palette } from '../theme/theme';

/** Gives a form its `handleScanCard`. Whatever goes wrong, also in `readCard`, the consumer is shown nothing. */
export function useCardScan(rationale: CameraRationale, readCard: (card: NewCard) => void) {
  const usesVerification = useSelector(getBouncerCardOcrEnabled);
  // What `runAfterInteractions` returns becomes the effect's cleanup. The empty list keeps this to
  // once per mount.
  useEffect(() => (isIOS ? runAfterInteractions(preload) : undefined), []);

  return async function handleScanCard() {
    if (!(await requestCamera(rationale))) return;
    try {
      const card = await (usesVerification ? scanAndVerify() : scan());
      if (card) readCard(fieldsOf(card));
    } catch (error) {
      console.warn('No card was scanned.', error);
    }
  };
}

/**
 * Catches its own errors because it runs outside the handler's `try`; a failed preload does not
 * stop a later scan from being tried.
 */
function preload() {
  try {
    cardScanner.preload();
  } catch (error) {
    console.warn('The card scanner was not preloaded.', error);
  }
}

const scan = () =>
  cardScanner.scan({
    usesCamera: true,
    detects: 'imageAndNumber',
    hidesLogo: true,
    showsActionBarIcon: false,
    offersManualEntry: false,
    guideColor: palette.secondary,
  });

/**
 * An unsupported device and any action but "scanned" give undefined, for which the handler leaves
 * the form alone. A month or year that is missing becomes 0, the value that `wasRead` turns down.
 */
async function scanAndVerify(): Promise<ScannedCard | undefined> {
  if (!(await verificationScanner.isSupported())) return undefined;
  const { action, payload } = await verificationScanner.scan();
  if (action !== 'scanned') return undefined;
  return {
    cardNumber: payload?.number,
    cardholderName: payload?.cardholderName,
    cvv: payload?.cvc,
    expiryMonth: Number(payload?.expiryMonth || 0),
    expiryYear: Number(payload?.expiryYear || 0),
    cardType: '',
    redactedCardNumber: '',
    postalCode: '',
  };
}

/**
 * Keeps a 0 from showing up as month "00". A month of 8 passes and becomes "08"; a year of 2029
 * becomes "29".
 */
const wasRead = (value: unknown) => typeof value === 'number' && value > 0;

/** What was not read replaces what was typed before. */
const fieldsOf = ({
  cardNumber,
  cardholderName,
  cvv,
  expiryMonth,
  expiryYear,
}: ScannedCard): NewCard => ({
  cardNumber,
  cardHolderName: cardholderName,
  cardSecurityCode: cvv,
  cardExpiryMonth: wasRead(expiryMonth) ? String(expiryMonth).padStart(2, '0') : undefined,
  cardExpiryYear: wasRead(expiryYear) ? String(expiryYear).slice(-2) : undefined,
});
