/*
 * Draws what follows the cards in the older list: Apple Pay when it is usable, a notice when no
 * card is saved, the link that adds a method, and the set-up part. Saving and navigation are left
 * to the caller's two callbacks.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { ApplePayListItem } from '../ApplePayListItem';
import { getIsApplePayStandardPossibleAndUsable } from '../apple-pay/store/selectors';
import { LearnApplePayLink } from '../LearnApplePayLink';
import { ApplePaySetUp } from '../rows/ApplePaySetUp';
import { NoCardsNotice } from '../rows/NoCardsNotice';
import { hasCards } from '../store/selectors';

interface Props {
  /** The Apple Pay row is marked. */
  selected: boolean;
  /**
   * Required here, so the Apple Pay row can be tapped whenever it is drawn.
   */
  updatePreferredPaymentMethod: () => void;
  onAddNewPaymentMethod: () => void;
}

export function PaymentListFooter({
  selected,
  updatePreferredPaymentMethod,
  onAddNewPaymentMethod,
}: Props) {
  const isEmpty = !useSelector(hasCards);
  const isApplePayUsable = useSelector(getIsApplePayStandardPossibleAndUsable);
  // The explaining link shares the condition of the Apple Pay row and goes with it;
  // `ApplePaySetUp` brings a link of its own under its button.
  return (
    <>
      {isApplePayUsable && (
        <View style={isEmpty && atoms.mb4}>
          <ApplePayListItem
            selectable
            showPreferredLabel
            marginVertical={false}
            selected={selected}
            onPress={updatePreferredPaymentMethod}
          />
          <LearnApplePayLink />
        </View>
      )}
      {isEmpty && <NoCardsNotice />}
      <View style={[atoms.mv3, atoms.asfs]}>
        <TLBlueLink
          testID="addNewCardLink"
          I18nId="payments.list.footer"
          onPress={onAddNewPaymentMethod}
        />
      </View>
      <ApplePaySetUp />
    </>
  );
}
