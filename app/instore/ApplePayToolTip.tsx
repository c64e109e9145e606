import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../i18n/translator';
import { TLApplePayButtonManager } from '../ui/payments/TLApplePayButtonManager';
import { atoms } from '../ui/theme/theme';
import { TooltipBubble } from '../ui/tips/TooltipBubble';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** Invites the consumer to pay the instalments with Apple Pay. */
export const ApplePayToolTip = (props: Props) => (
  <TooltipBubble
    {...props}
    childrenLeft
    body={t('preApprovals.applePayToolTip.body')}
    containerStyle={[atoms.aic, atoms.w_100]}
  >
    <TLApplePayButtonManager
      buttonTypeStyle="plainWhiteOutline"
      style={[atoms.mr2, { height: 30 }]}
    />
  </TooltipBubble>
);
