import { useSelector } from 'react-redux';
import { t } from '../i18n/translator';
import { TLText, type TLTextProps } from '../ui/text/TLText';
import { getFullName, getProfileName } from './store/consumerSelectors';

interface Props extends TLTextProps {
  /** With the surname. */
  fullName?: boolean;
  hasGreetingPrefix?: boolean;
}

export function ConsumerNameText({ fullName, hasGreetingPrefix = false, ...rest }: Props) {
  const name = useSelector(fullName ? getFullName : getProfileName);
  return (
    <TLText semibold {...rest}>
      {hasGreetingPrefix ? t('profile.header', { name }) : name}
    </TLText>
  );
}
