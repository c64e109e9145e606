/*
 * Draws a saved card as one row of an outlined group, with its mark, last digits, expiry and,
 * where due, a label for the preferred one. The row knows nothing of its neighbours: the parent
 * tells it whether it is first or last and whether Apple Pay follows, and the group's corners and
 * edges depend on that.
 */
import { TouchableOpacity, View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { ChevronIconThin } from '../../icons/free/ChevronIconThin';
import { shortExpiry } from '../../ui/format/expiry';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { AmexNotice } from '../rows/AmexNotice';
import { CardMark } from '../rows/marks';
import { PreferredPill } from '../rows/PreferredPill';
import { markWidth, outlined, roundBottom, roundTop, row } from '../rows/rowStyles';
import type { ListedCard } from '../store/records';

interface Props {
  card: ListedCard;
  /**
   * Only announced to screen readers; nothing visible changes with it.
   */
  selected: boolean;
  /**
   * Not enough alone: the card must be preferred and Apple Pay must not be, since a card can keep
   * its own flag while Apple Pay is the preference.
   */
  showPreferredLabel: boolean;
  /** Apple Pay is the stored preference. */
  applePaySelected: boolean;
  /** Its row closes the group then. */
  isApplePayPossibleAndUsable: boolean;
  isFirstItem: boolean;
  isLastItem: boolean;
}

/**
 * The width of the group's outer top and bottom lines.
 */
const edge = isIOS ? 0.5 : 0.75;

/** It answers a press, but leads nowhere. */
export function CardListItemV2({
  card,
  selected,
  showPreferredLabel,
  applePaySelected,
  isApplePayPossibleAndUsable,
  isFirstItem,
  isLastItem,
}: Props) {
  // A lone card without Apple Pay is both first and last and gets both round ends. With Apple Pay
  // after it, its bottom stays open for that row to close.
  return (
    <View
      style={[
        outlined,
        isFirstItem && [roundTop, { borderTopWidth: edge }],
        isLastItem && !isApplePayPossibleAndUsable && [roundBottom, { borderBottomWidth: edge }],
      ]}
    >
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={selected}
        testID="selectCardBtn"
        disabled={!card.isValid}
        style={row}
      >
        <View style={{ width: markWidth }}>
          <CardMark card={card} />
        </View>
        <View style={[atoms.flx_i, atoms.flx_row, atoms.aic, { flexWrap: 'wrap' }]}>
          <TLText style={[atoms.f5, atoms.mr2, !card.isValid && atoms.gray40]}>
            {`•••• ${card.truncatedNumber}`}
          </TLText>
          {card.expiry ? (
            <TLText style={[atoms.f6, atoms.gray40, atoms.mr2]}>{shortExpiry(card.expiry)}</TLText>
          ) : null}
          {showPreferredLabel && card.preferred && !applePaySelected && (
            <PreferredPill I18nId="cards.cardListItem.cardInteraction.preferred" />
          )}
        </View>
        <ChevronIconThin size={18} color={palette.gray80} />
      </TouchableOpacity>
      <AmexNotice card={card} />
    </View>
  );
}
