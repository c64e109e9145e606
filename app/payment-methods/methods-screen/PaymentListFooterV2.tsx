/*
 * Draws what follows the cards in the newer list: the Apple Pay row when the store calls it
 * usable, a small notice when no card is saved, and the set-up part, which decides by itself
 * whether to show. The mark and the tap handler come from the caller.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getProfileScreensRedesignV1Enabled } from '../../services/flags/store/selectors';
import { atoms } from '../../ui/theme/theme';
import { ApplePayListItemV2 } from '../ApplePayListItemV2';
import { getIsApplePayStandardPossibleAndUsable } from '../apple-pay/store/selectors';
import { ApplePaySetUp } from '../rows/ApplePaySetUp';
import { NoCardsNotice } from '../rows/NoCardsNotice';
import { hasCards } from '../store/selectors';

interface Props {
  /** The Apple Pay row is marked. */
  selected: boolean;
  /**
   * Left out when the caller has no way to save a choice; the row is then drawn without a handler.
   */
  updatePreferredPaymentMethod?: () => void;
}

export function PaymentListFooterV2({ selected, updatePreferredPaymentMethod }: Props) {
  // Also puts a margin under the Apple Pay row, so that the row stands apart from the notice.
  const isEmpty = !useSelector(hasCards);
  const isApplePayUsable = useSelector(getIsApplePayStandardPossibleAndUsable);
  const isRedesign = useSelector(getProfileScreensRedesignV1Enabled);
  return (
    <>
      {isApplePayUsable && (
        <View style={isEmpty && atoms.mb4}>
          <ApplePayListItemV2
            showPreferredLabel
            profilePaymentMethods
            marginVertical={false}
            isProfileScreensRedesignV1Enabled={isRedesign}
            selected={selected}
            onPress={updatePreferredPaymentMethod}
          />
        </View>
      )}
      {isEmpty && <NoCardsNotice isSmall />}
      <ApplePaySetUp />
    </>
  );
}
