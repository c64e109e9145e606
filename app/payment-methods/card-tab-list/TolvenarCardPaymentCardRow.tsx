/*
 * Draws a saved card as a row that can be chosen or deleted, leaving both interactions to
 * DeletableRow. The card's token is bound to the handlers here, so the list can give the same two
 * functions to each row. A card that isn't valid is disabled and greyed.
 */
import { View } from 'react-native';
import { TLRadioButton } from '../../ui/choice/TLRadioButton';
import { shortExpiry } from '../../ui/format/expiry';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { AmexNotice } from '../rows/AmexNotice';
import { DeletableRow } from '../rows/DeletableRow';
import { CardMark } from '../rows/marks';
import type { ListedCard } from '../store/records';

interface Props {
  card: ListedCard;
  selected: boolean;
  applePaySelected: boolean;
  editMode: boolean;
  /** In edit mode too. */
  onPress: (token: string) => void;
  onCardDelete: (token: string) => void;
}

/**
 * `state` holds selected, applePaySelected and editMode. A prop added to Props also reaches
 * DeletableRow through it, unless it is taken out here by name.
 */
export const TolvenarCardPaymentCardRow = ({ card, onPress, onCardDelete, ...state }: Props) => (
  <View style={atoms.ph3}>
    <DeletableRow
      {...state}
      disabled={!card.isValid}
      deleteText="Delete"
      style={{ minHeight: 54 }}
      end={
        <TLRadioButton
          selected={state.selected}
          checked={state.selected}
          disabled={!card.isValid}
        />
      }
      onPress={() => onPress(card.token)}
      onDelete={() => onCardDelete(card.token)}
    >
      <CardMark card={card} />
      <TLText style={[atoms.f5, atoms.b, atoms.ml1, !card.isValid && atoms.gray40]}>
        {`•••• ${card.truncatedNumber}`}
      </TLText>
      {card.expiry ? (
        <TLText style={[atoms.f7, atoms.gray40, atoms.ml2]}>{shortExpiry(card.expiry)}</TLText>
      ) : null}
    </DeletableRow>
    <AmexNotice card={card} />
  </View>
);
