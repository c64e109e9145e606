/*
 * Renders a toast for a newly arrived card: the amount as money for the consumer's country and a
 * title naming the merchant, then a description worded for the consumer's copy group. Whether it
 * shows is local state that starts as true and is only ever set to false here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getGhostCardCopyGroup } from '../../services/flags/store/selectors';
import { formatNumberAsMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { TLSuperToast } from '../../ui/toast/TLSuperToast';
import { getCopyForGroup } from '../model/ghostCardCopy';

/** Drops in as the card arrives. */
export function CardReadyToast({
  merchantName,
  amount,
}: {
  merchantName: string;
  /**
   * A decimal string. Undefined or an empty string leaves just the description, while "0" is a
   * non-empty string and still gets both upper lines.
   */
  amount?: string;
}) {
  // To show again for another card the toast needs a new mount, which the browser brings about by
  // using the checkout token as its key.
  const [showSuccessToast, setShowSuccessToast] = useState(true);
  const countryCode = useSelector(getCountryCode);
  const group = useSelector(getGhostCardCopyGroup);
  return (
    <TLSuperToast show={showSuccessToast} autoClose onClosePress={() => setShowSuccessToast(false)}>
      <View accessibilityRole="alert" style={[atoms.ph4, atoms.pb4]}>
        {amount ? (
          <>
            <TLText style={[atoms.f1, atoms.b, atoms.tc]}>
              {formatNumberAsMoney(Number(amount), countryCode)}
            </TLText>
            <TLText
              I18nId="ghostCard.browser.toast.success.title"
              interpolationValues={{ merchantName }}
              style={[atoms.f5, atoms.b, atoms.tc, atoms.mb2]}
            />
          </>
        ) : null}
        <TLText style={[atoms.f6, atoms.tc]}>
          {getCopyForGroup('ghostCard.browser.toast.success.description', group)}
        </TLText>
      </View>
    </TLSuperToast>
  );
}
