/*
 * Shows whether the consumer is subscribed and dispatches the wanted state when toggled. It holds
 * no state of its own: what it shows comes through useMarketing, and the action carries the target
 * value, not a flip.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { Toggle } from '../../ui/choice/Toggle';
import { toggleSubscription } from '../store/consumerActions';
import { getIsSubscribed } from '../store/consumerSelectors';
import { useMarketing } from '../useMarketing';

export function SubscriptionSwitch({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useDispatch();
  return (
    <Toggle
      label={t('consumer.deliveryAddress.updateProfile.subsHeader')}
      isOn={useMarketing(getIsSubscribed)}
      style={style}
      onToggle={(isWanted) => dispatch(toggleSubscription(isWanted))}
    />
  );
}
