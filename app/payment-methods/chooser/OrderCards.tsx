/*
 * Lists the saved cards for paying an order, or just the first of them until the consumer asks for
 * the rest. Cards and the typed security code come from the store, while the selection and whether
 * the list is open belong to the parent.
 */
import { TouchableOpacity } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ChevronIconThinDown } from '../../icons/free/ChevronIconThinDown';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { CardListItem } from '../CardListItem';
import { ownCardFirst } from '../ownCardFirst';
import { existingCardSecurityCodeChanged } from '../store/actions';
import { getCards, getExistingCardSecurityCode } from '../store/selectors';

interface Props {
  /** The order's card, which comes first. */
  cardToken?: string | null;
  /**
   * With null no card is marked.
   */
  selectedToken: string | null;
  showsAll: boolean;
  onShowAll: () => void;
  onSelect: (token: string) => void;
}

export function OrderCards({ cardToken, selectedToken, showsAll, onShowAll, onSelect }: Props) {
  const dispatch = useDispatch();
  // Sorted before the list is cut below: when it is closed, the first card is the only one shown.
  const cards = ownCardFirst(useSelector(getCards), cardToken);
  // The store holds a single code, not one per card, so each row gets the same value and writes to
  // the same place.
  const securityCode = useSelector(getExistingCardSecurityCode);
  // Three cards in a closed list give one row and the link. A single card needs no link, and
  // without cards nothing is drawn.
  return (
    <>
      {(showsAll ? cards : cards.slice(0, 1)).map((card) => (
        <CardListItem
          key={card.token}
          showCVVInput
          isBrowsingOrder
          card={card}
          selected={card.token === selectedToken}
          existingCardSecurityCode={securityCode}
          onPress={onSelect}
          onSecurityCodeChanged={(code) => dispatch(existingCardSecurityCodeChanged(code))}
        />
      ))}
      {!showsAll && cards.length > 1 && (
        <TouchableOpacity
          accessibilityRole="link"
          style={[atoms.flx_row, atoms.aic, atoms.asfs, atoms.pv2]}
          onPress={onShowAll}
        >
          <TLText
            I18nId="payments.container.showAllCards"
            style={[atoms.secondary, atoms.b, atoms.f6, atoms.mr2]}
          />
          <ChevronIconThinDown size={15} color={palette.midGray} />
        </TouchableOpacity>
      )}
    </>
  );
}
