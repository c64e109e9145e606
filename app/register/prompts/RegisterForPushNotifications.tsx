/*
 * Asks for leave to send notifications, with a picture chosen by country and language. Both
 * answers come from `usePushPrompt`: `skip` lets the sign-in go on at once, while `allow` first
 * puts the phone's own question.
 */
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { PicturePrompt } from '../../ui/screens/PicturePrompt';
import { getRegisterPromptImage } from './getRegisterPromptImage';
import { usePushPrompt } from './usePushPrompt';

const text = (key: string) => t(`register.pushNotifications.${key}`);

/** Offered once on each iPhone. */
export function RegisterForPushNotifications() {
  // Where the lookup finds no picture, the `?.` below hands `undefined` to `Picture`.
  const countryCode = useSelector(getCountryCode);
  const { allow, skip } = usePushPrompt();
  return (
    <PicturePrompt
      Picture={getRegisterPromptImage('notificationPhone', countryCode)?.image}
      title={text('sendNotifications')}
      text={text('specialOffers')}
      accept={{ text: text('allowNotifications'), label: 'allow-notifications', onPress: allow }}
      skipText={text('noThanks')}
      closeTestID="registerForPushNotificationPromptButton"
      onSkip={skip}
    />
  );
}
