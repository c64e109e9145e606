import { t } from '../../i18n/translator';
import type { CheckResult } from '../checks/CheckResult';

/**
 * "PO Box 12", "P.O. Box 12", "POBox 12", "PB 5", "PO 12", "Postal Bin 3", "Postcode". No letter may follow the "B":
 * people live in Postbridge Lane, and in Block P, Bayside Village.
 */
const postOfficeBox =
  /\b(?:P(?:ost(?:al)?)?[,.\-\s]*(?:(?:O(?:ffice)?[,.\-\s]*)?B(?:ox|in)?(?![a-z])|o(?:ffice|\b)(?:[-\s]*\d)|code))/i;
const parcelLocker = /\bParcel Locker/i;

/** Nobody lives in a parcel locker, and in Australia and Great Britain not in a post-office box either. */
export function validatePOBoxPresence(line: string, countryCode?: string | null): CheckResult {
  const refusesBoxes = countryCode === 'AU' || countryCode === 'GB';
  const isRefused = (refusesBoxes && postOfficeBox.test(line)) || parcelLocker.test(line);
  return isRefused
    ? { isValid: false, description: t('address.validator.description') }
    : { isValid: true };
}
