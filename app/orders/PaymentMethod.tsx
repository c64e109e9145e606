import { View } from 'react-native';
import { isIOS } from '../base/platformHelpers';
import { BankIcon } from '../icons/drawn/BankIcon';
import { longExpiry } from '../ui/format/expiry';
import { sentenceCase } from '../ui/format/textCase';
import { cardBrandImages } from '../ui/payments/cardBrandImages';
import { TLApplePayButtonManager } from '../ui/payments/TLApplePayButtonManager';
import { TLApplePayImage } from '../ui/payments/TLApplePayImage';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import type { OrderPayment } from './store/records';

/** What an order's instalments are paid with. */
export function PaymentMethod({ card }: { card?: OrderPayment }) {
  if (!card) {
    return <TLText style={[atoms.f6, atoms.b]} I18nId="orderCardInfo.noPaymentDetails" />;
  }
  const { method, brand = '', truncatedNumber, expiry } = card;
  if (method === 'APPLE_PAY') {
    return (
      <View style={line}>
        {isIOS ? (
          <TLApplePayButtonManager
            buttonTypeStyle="plainWhiteOutline"
            style={{ width: 50, height: 30 }}
          />
        ) : (
          <TLApplePayImage />
        )}
        {brand.length > 2 && <TLText style={atoms.f6}>{sentenceCase(brand)}</TLText>}
        <TLText style={atoms.f6}>{truncatedNumber}</TLText>
      </View>
    );
  }
  const isBankAccount = method === 'ACH_BANK_ACCOUNT';
  const BrandImage = cardBrandImages(brand);
  return (
    <View style={line}>
      {isBankAccount ? <BankIcon /> : <BrandImage size={45} />}
      <TLText style={[atoms.f6, atoms.b]}>•••• {truncatedNumber}</TLText>
      {!isBankAccount && expiry && (
        <TLText style={[atoms.f6, atoms.gray40]}>{longExpiry(expiry)}</TLText>
      )}
    </View>
  );
}

const line = [atoms.flx_row, atoms.aic, { columnGap: 8 }];
