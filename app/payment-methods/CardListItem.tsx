/*
 * Draws a saved card as a selectable row, with its expiry, a radio, and a delete action handed to
 * the row. Below it come the security code field, when the selected card needs one, and the Amex
 * notice. Selection, edit mode and the typed code belong to the parent; presses and deletions go
 * back to it with the card's token. An invalid card is greyed and its row disabled.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../i18n/translator';
import { TLRadioButton } from '../ui/choice/TLRadioButton';
import { longExpiry } from '../ui/format/expiry';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { AmexNotice } from './rows/AmexNotice';
import { DeletableRow } from './rows/DeletableRow';
import { CardMark } from './rows/marks';
import { row } from './rows/rowStyles';
import { SecurityCodeInput } from './SecurityCodeInput';
import type { ListedCard } from './store/records';

interface Props {
  card: ListedCard;
  selected?: boolean;
  /**
   * Receives the token, so one handler can serve a whole list. Without a handler a press does
   * nothing.
   */
  onPress?: (token: string) => void;
  onCardDelete?: (token: string) => void;
  editMode?: boolean;
  /**
   * Permits the label but isn't enough for it: the card must be the preferred one and Apple Pay
   * not selected. It also gives the row its vertical margin, label or not.
   */
  showPreferredLabel?: boolean;
  /** Apple Pay is the stored preference. */
  applePaySelected?: boolean;
  /**
   * Changes just the wording of the label, not whether it is shown.
   */
  isApplePayPossibleAndUsable?: boolean;
  /** The selected card asks for its security code, if it needs one. */
  showCVVInput?: boolean;
  /**
   * The code comes from the parent and its changes go back through onSecurityCodeChanged; nothing
   * is kept here.
   */
  existingCardSecurityCode?: string | null;
  onSecurityCodeChanged?: (code: string) => void;
  isBrowsingOrder?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CardListItem({
  card,
  selected = false,
  onPress,
  onCardDelete,
  editMode = false,
  showPreferredLabel = false,
  applePaySelected = false,
  isApplePayPossibleAndUsable = false,
  showCVVInput = false,
  existingCardSecurityCode,
  onSecurityCodeChanged,
  isBrowsingOrder = false,
  style,
}: Props) {
  // False for a valid card, which React Native skips in a style array, so the texts keep their
  // usual colour.
  const tint = !card.isValid && atoms.gray40;
  const label = isApplePayPossibleAndUsable ? 'preferred' : 'preferredCard';
  // A card without an expiry gets no empty column; the radio then stands alone at the end of the
  // row.
  const expiry = card.expiry ? (
    <View style={[atoms.mr3, atoms.aife]}>
      <TLText I18nId="preApprovals.cardInfo.expiry" style={[atoms.f7, tint]} />
      <TLText style={[atoms.f6, atoms.b, tint]}>{longExpiry(card.expiry)}</TLText>
    </View>
  ) : null;
  // In edit mode a press on the row stops at `editMode ||` and never reaches the parent, so the
  // selection can't change while cards are being deleted. The code field needs three things at
  // once: showCVVInput, a card that requires the code, and selection. An unselected card that
  // requires it shows none.
  return (
    <View style={showPreferredLabel && atoms.mv1}>
      <DeletableRow
        selected={selected}
        disabled={!card.isValid}
        editMode={editMode}
        applePaySelected={applePaySelected}
        deleteText={t('cards.cardListItem.cardDelete')}
        style={[row, style]}
        onPress={() => editMode || onPress?.(card.token)}
        onDelete={() => onCardDelete?.(card.token)}
        end={
          <>
            {expiry}
            <TLRadioButton selected={selected} disabled={!card.isValid} />
          </>
        }
      >
        <CardMark card={card} />
        <View style={atoms.ml2}>
          <TLText style={[atoms.f5, atoms.b, tint]}>{`••••   ${card.truncatedNumber}`}</TLText>
          {showPreferredLabel && card.preferred && !applePaySelected && (
            <TLText
              I18nId={`cards.cardListItem.cardInteraction.${label}`}
              style={[atoms.f7, tint]}
            />
          )}
        </View>
      </DeletableRow>
      {showCVVInput && card.cvvRequired && selected && (
        <View style={[atoms.flx_row, atoms.aic, atoms.jcsb]}>
          <TLText
            letterSpaced
            I18nId="cards.cardListItem.cardCvv"
            style={[atoms.flx_i, atoms.f7, atoms.b, atoms.ttu]}
          />
          <SecurityCodeInput
            brand={card.brand}
            code={existingCardSecurityCode}
            onChange={onSecurityCodeChanged}
          />
        </View>
      )}
      <AmexNotice card={card} isBrowsingOrder={isBrowsingOrder} />
    </View>
  );
}
