import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { atoms } from '../../ui/theme/theme';
import { ApplePaySetUpButton } from '../ApplePaySetUpButton';
import { getIsApplePayStandardPossibleButNotUsable } from '../apple-pay/store/selectors';
import { LearnApplePayLink } from '../LearnApplePayLink';

/** Ends a list on a phone that could use Apple Pay, but holds no card for it. */
export function ApplePaySetUp({ buttonStyle }: { buttonStyle?: StyleProp<ViewStyle> }) {
  if (!useSelector(getIsApplePayStandardPossibleButNotUsable)) return null;
  return (
    <>
      <ApplePaySetUpButton style={buttonStyle} />
      <LearnApplePayLink style={atoms.tc} />
    </>
  );
}
