/*
 * Tells the consumer which bank's card was blocked, naming the kind of card where a wording for it
 * is listed.
 */
import { t } from '../i18n/translator';
import { TLErrorText } from '../ui/text/TLErrorText';
import { atoms } from '../ui/theme/theme';
import type { Card } from './store/records';

const namedTypes = ['CREDIT', 'DEBIT', 'PREPAID'];

/** The card's issuer doesn't let it pay. */
export function BlockedCardNotice({ card: { issuingBank, creditCardType } }: { card: Card }) {
  // 'DEBIT' gives orders.paymentType.DEBIT; a missing or unlisted type gives
  // orders.paymentType.paymentMethod, so no key is built from an unknown value.
  const type = namedTypes.find((each) => each === creditCardType) ?? 'paymentMethod';
  return (
    <TLErrorText
      I18nId="orders.errorMessage.blockedCardPayment"
      interpolationValues={{ issuingBank, paymentMethod: t(`orders.paymentType.${type}`) }}
      style={[atoms.f6, atoms.mt3]}
    />
  );
}
