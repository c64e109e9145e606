/*
 * Lists the contact details that the order's `merchantInfo` holds, under a heading that is always
 * shown. The email opens a picker, the phone number and the website are links, and orders with
 * `canReturnInStore` also get a button for returns. Each entry is left out when its value is
 * missing. The picker's items carry functions as their values: the chosen one, `openEmail` or
 * `copy`, is called with the address, so a further choice only needs a function that takes an
 * email.
 */
import { t } from '../../i18n/translator';
import { copy } from '../../platform/clipboard';
import { openEmail } from '../../services/links/openEmail';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { openPhoneNumber } from '../../services/links/openPhoneNumber';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { OrderRecord } from '../store/records';
import { useReturnInStore } from '../useReturnInStore';

/** Ways to reach the store. */
export function StoreContact({ order }: { order: OrderRecord }) {
  // A hook, so it has to run at each render, also for orders that don't show the button.
  const returnInStore = useReturnInStore(order);
  // The empty object stands in for a missing `merchantInfo`, which then leaves just the heading
  // and perhaps the returns button.
  const { email, contactNumber, contactUrl } = order.merchantInfo ?? {};

  return (
    <>
      <TLText style={[atoms.f6, atoms.b]} I18nId="orders.orderDetails.storeContactDetails" />
      {email && (
        <TLPicker
          items={[
            { label: t('orders.orderDetails.sendEmail'), value: openEmail },
            { label: t('orders.orderDetails.copyEmail'), value: copy },
          ]}
          onItemSelected={({ value: use }) => use(email)}
          renderInput={() => <TLText style={greyLink}>{email}</TLText>}
        />
      )}
      {contactNumber && (
        <TLBlueLink
          style={[greyLink, atoms.normal]}
          onPress={() => openPhoneNumber(String(contactNumber))}
        >
          {contactNumber}
        </TLBlueLink>
      )}
      {contactUrl && (
        <TLBlueLink
          style={atoms.mt2}
          I18nId="orders.orderDetails.visitWebsite"
          onPress={() => openLinkingURL({ url: contactUrl })}
        />
      )}
      {order.canReturnInStore && (
        <TLButton
          small
          semiRounded
          type="primary-dark"
          style={[atoms.asfs, atoms.mt3]}
          textStyle={{ fontSize: 12 }}
          I18nId="orders.orderDetails.returnInstore"
          onPress={returnInStore}
        />
      )}
    </>
  );
}

const greyLink = [atoms.f6, atoms.gray40, atoms.underline, atoms.mt2];
