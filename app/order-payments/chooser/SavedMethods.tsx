import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ApplePayListItemV2 } from '../../payment-methods/ApplePayListItemV2';
import {
  getBankAccountsSaved,
  getBankAccountUpdatePaymentEligibility,
} from '../../payment-methods/bank-accounts/store/selectors';
import { ownCardFirst } from '../../payment-methods/ownCardFirst';
import { existingCardSecurityCodeChanged } from '../../payment-methods/store/actions';
import { getCards, getExistingCardSecurityCode } from '../../payment-methods/store/selectors';
import { atoms } from '../../ui/theme/theme';
import { BankAccountListItem } from './BankAccountListItem';
import { OrderCardListItem } from './OrderCardListItem';
import type { MethodChoice } from './useMethodChoice';

interface Props {
  choice: MethodChoice;
  /** The order's own card, which stands first. */
  firstToken: string | null;
  takesBankAccounts: boolean;
  offersApplePay: boolean;
}

/** Cards, bank accounts and Apple Pay in one frame. */
export function SavedMethods({ choice, firstToken, takesBankAccounts, offersApplePay }: Props) {
  const dispatch = useDispatch();
  const cards = useSelector(getCards);
  const securityCode = useSelector(getExistingCardSecurityCode);
  const savedAccounts = useSelector(getBankAccountsSaved) ?? [];
  const isEligible = useSelector(getBankAccountUpdatePaymentEligibility);

  const cardRows = ownCardFirst(cards, firstToken).map((card) => (
    <OrderCardListItem
      key={card.token}
      card={card}
      selected={choice.isCardChosen && card.token === choice.token}
      securityCode={securityCode}
      onPress={() => choice.handleSelectCard(card.token)}
      onSecurityCodeChanged={(code) => dispatch(existingCardSecurityCodeChanged(code))}
    />
  ));
  const accountRows = (takesBankAccounts ? savedAccounts : []).map((account) => (
    <BankAccountListItem
      key={account.id}
      account={account}
      selected={account.id === choice.bankAccountId}
      isValid={Boolean(isEligible)}
      onPress={() => choice.handleSelectBankAccount(account.id)}
    />
  ));
  const rows = [...cardRows, ...accountRows];

  return (
    <View accessibilityRole="radiogroup">
      {rows.map((row, place) => (
        <View
          key={row.key}
          style={[frame, place === 0 && top, place === rows.length - 1 && !offersApplePay && end]}
        >
          {row}
        </View>
      ))}
      {offersApplePay && (
        <ApplePayListItemV2
          selectable
          marginVertical={false}
          selected={choice.applePaySelected}
          onPress={choice.onSelectApplePay}
        />
      )}
    </View>
  );
}

const frame = [
  atoms.b__gray80,
  atoms.ph3,
  { borderTopWidth: 0.5, borderLeftWidth: 0.5, borderRightWidth: 0.5 },
];
const top = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };
const end = { borderBottomWidth: 0.5, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 };
