/*
 * Lets the consumer switch marketing by push and by e-mail on or off. A switch only dispatches
 * what is wanted; its position comes from the subscription in the store, so a refused change shows
 * as the switch going back. An error appears below both rows.
 */
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { SwitchRow } from '../SwitchRow';
import { toggleSubscriptionEmailNew, toggleSubscriptionPushNew } from '../store/consumerActions';
import {
  getErrorMessage,
  getIsPosting,
  getMarketingSubscription,
} from '../store/consumerSelectors';
import { useMarketing } from '../useMarketing';

export function NotificationSettingsScreen() {
  const dispatch = useDispatch();
  // One flag serves both rows. While a change to either is under way neither can be pressed, so
  // two changes from this screen never overlap.
  const isPosting = useSelector(getIsPosting);
  const errorMessage = useSelector(getErrorMessage);
  // Until the service has answered there may be no subscription. The rows then get undefined, not
  // false, because "off" would claim something nobody knows yet; `SwitchRow` draws no switch in
  // that case.
  const marketing = useMarketing(getMarketingSubscription);
  return (
    <TLLoadingContainer
      scroll
      header={t('consumer.profileTab.notifications')}
      subheader={t('consumer.notifications.desc')}
    >
      <TLDottedLine style={atoms.mv3} />
      <TLText I18nId="consumer.notifications.disclaimer" style={[atoms.f6, atoms.b]} />
      <SwitchRow
        height={80}
        label={t('consumer.notifications.pushNotification')}
        isOn={marketing?.pushNotificationOptin}
        disabled={isPosting}
        onToggle={(isWanted) => dispatch(toggleSubscriptionPushNew(isWanted))}
      />
      <TLSeparator />
      <SwitchRow
        height={80}
        label={t('consumer.notifications.email')}
        isOn={marketing?.emailOptin}
        disabled={isPosting}
        onToggle={(isWanted) => dispatch(toggleSubscriptionEmailNew(isWanted))}
      />
      <TLSeparator />
      {errorMessage ? <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText> : null}
    </TLLoadingContainer>
  );
}
