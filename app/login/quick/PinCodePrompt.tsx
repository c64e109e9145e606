import { useDispatch, useSelector } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { PicturePrompt } from '../../ui/screens/PicturePrompt';
import { getLoginPromptImage } from '../images/getLoginPromptImage';

const text = (key: string) => t(`login.pinCodePromptContainer.${key}`);

/** Offered once, after a login with a password. */
export function PinCodePrompt({ navigation }: ScreenProps) {
  const country = useSelector(getCountryCode);
  const dispatch = useDispatch();
  return (
    <PicturePrompt
      Picture={getLoginPromptImage('pinCodeRegisterPhone', country)?.image}
      title={text('pinSetup')}
      text={text('quickLogin')}
      accept={{
        text: text('codeSetup'),
        label: 'allow-pin-code',
        onPress: () => navigation.navigate('pinCodeRegistration'),
      }}
      skipText={text('skip')}
      onSkip={() => dispatch(postAuthNext())}
    />
  );
}
