import { View } from 'react-native';
import { SecurityCodeInput } from '../../payment-methods/SecurityCodeInput';
import type { ListedCard } from '../../payment-methods/store/records';
import { longExpiry } from '../../ui/format/expiry';
import { cardBrandImages } from '../../ui/payments/cardBrandImages';
import { TLApplePayButtonManager } from '../../ui/payments/TLApplePayButtonManager';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { MethodRow } from './MethodRow';

interface Props {
  card: ListedCard;
  selected: boolean;
  securityCode: string | null;
  onPress: () => void;
  onSecurityCodeChanged: (code: string) => void;
}

export function OrderCardListItem({
  card: { brand, method, truncatedNumber, expiry, isValid, cvvRequired },
  selected,
  securityCode,
  onPress,
  onSecurityCodeChanged,
}: Props) {
  const Brand = cardBrandImages(brand);
  const isAmex = brand === 'AMEX';

  const mark =
    method === 'APPLE_PAY' ? (
      <TLApplePayButtonManager buttonTypeStyle="plainWhiteOutline" style={applePayMark} />
    ) : (
      <Brand size={40} />
    );
  return (
    <>
      <MethodRow
        testID="selectCardBtn"
        mark={mark}
        selected={selected}
        isValid={isValid}
        onPress={onPress}
      >
        <TLText style={[atoms.f5, !isValid && atoms.gray60]}>•••• {truncatedNumber}</TLText>
        {Boolean(expiry) && (
          <TLText style={[atoms.f7, isValid ? atoms.gray40 : atoms.gray60]}>
            {longExpiry(expiry)}
          </TLText>
        )}
      </MethodRow>
      {!isValid && isAmex && (
        <TLText
          I18nId="orders.errorMessage.amexNotEligible"
          style={[atoms.f7, atoms.accessory5, atoms.pb2]}
        />
      )}
      {selected && cvvRequired && (
        <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.pb2]}>
          <TLText I18nId="cards.cardListItem.cardCvv" style={atoms.f6} />
          <SecurityCodeInput brand={brand} code={securityCode} onChange={onSecurityCodeChanged} />
        </View>
      )}
    </>
  );
}

const applePayMark = { width: 46, height: 28 };
