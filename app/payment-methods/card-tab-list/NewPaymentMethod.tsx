/*
 * Fits the shared card form to the tab for a new card. It hands the form its starting values, adds
 * the address row in countries that show one, and puts the error and failure texts below. On
 * submit the billing address from the store is merged into the typed card before the parent gets
 * it.
 */
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { showBillingAddress } from '../../profile/store/addresses';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { AddressItem } from '../../ui/cards/AddressItem';
import { TLCardForm } from '../../ui/cards/TLCardForm';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { NewCard } from '../store/records';
import { getBillingAddress } from '../store/selectors';

interface Props {
  isLoading: boolean;
  newCard: NewCard;
  onContinue: (card: NewCard) => void;
  errorMessage?: string;
  failureMessage?: string | null;
}

export function NewPaymentMethod({ isLoading, newCard, onContinue, ...messages }: Props) {
  const countryCode = useSelector(getCountryCode);
  // Null when the store has none, so the submitted card still carries an `address` field.
  const address = useSelector(getBillingAddress) ?? null;
  return (
    <TLCardForm
      highlightBorderWhenFocus
      dismissKeyboard={false}
      initialCard={newCard}
      buttonTitle={t('POS.card.inStore.bottomSheetCvv.button')}
      isLoading={isLoading}
      onSubmit={(card) => onContinue({ ...card, address })}
    >
      {showBillingAddress(countryCode) && <AddressItem />}
      <Message testID="errorMessage" text={messages.errorMessage} />
      <Message testID="failureMessage" text={messages.failureMessage} />
    </TLCardForm>
  );
}

/**
 * Undefined, null and an empty text all draw nothing, so no margin is left behind.
 */
const Message = ({ text, testID }: { text?: string | null; testID: string }) =>
  text ? (
    <TLText testID={testID} style={[atoms.f6, atoms.accessory5, atoms.mt2]}>
      {text}
    </TLText>
  ) : null;
