/*
 * Shows the contact details of a store, each drawn only when it is present. The e-mail address
 * opens a picker with two actions, while the telephone number and the website are links that open
 * directly.
 */
import { copy } from '../../platform/clipboard';
import { openEmail } from '../../services/links/openEmail';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { openPhoneNumber } from '../../services/links/openPhoneNumber';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { OrderRecord } from '../store/records';

/**
 * Each value is the function itself. The picker hands back the chosen item, and its value is then
 * called with the address.
 */
const emailActions = [
  { label: 'Send email to merchant', value: openEmail },
  { label: 'Copy email to clipboard', value: copy },
];

/** E-mail, telephone and website, as far as the store has them. */
export function StoreLinks({
  merchantInfo: { email, contactNumber, contactUrl },
}: {
  /**
   * An order may lack this record, so the caller has to check for it before drawing the links.
   */
  merchantInfo: NonNullable<OrderRecord['merchantInfo']>;
}) {
  return (
    <>
      {email && (
        <TLPicker
          items={emailActions}
          onItemSelected={({ value: use }) => use(email)}
          renderInput={() => <TLText style={[atoms.f6, atoms.b, atoms.secondary]}>{email}</TLText>}
        />
      )}
      {contactNumber && (
        <TLBlueLink style={atoms.mt1} onPress={() => openPhoneNumber(String(contactNumber))}>
          {contactNumber}
        </TLBlueLink>
      )}
      {contactUrl && (
        <TLBlueLink
          style={atoms.mt1}
          I18nId="orders.orderDetails.visitWebsite"
          onPress={() => openLinkingURL({ url: contactUrl })}
        />
      )}
    </>
  );
}
