import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { ListedCard } from '../store/records';

interface Props {
  card: ListedCard;
  isBrowsingOrder?: boolean;
}

/** Why an American Express card is grey. Other brands that aren't taken get no notice. */
export function AmexNotice({ card, isBrowsingOrder }: Props) {
  if (card.isValid || card.brand !== 'AMEX') return null;
  return (
    <TLText
      I18nId={isBrowsingOrder ? 'orders.errorMessage.amexNotEligible' : 'errors.amexNotEligible'}
      style={[atoms.w_100, atoms.f7, atoms.accessory5, atoms.pb2]}
    />
  );
}
