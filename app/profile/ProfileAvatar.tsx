import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { TLText } from '../ui/text/TLText';
import { rounded } from '../ui/theme/rounded';
import { atoms } from '../ui/theme/theme';
import { getInitials } from './store/consumerSelectors';

/** The consumer's initials on a grey disc. */
export const ProfileAvatar = ({ size = 64 }: { size?: number }) => (
  <View
    style={[
      atoms.bg_gray90,
      atoms.aic,
      atoms.jcc,
      rounded(size / 2),
      { width: size, height: size },
    ]}
  >
    <TLText allowFontScaling={false} style={atoms.f3}>
      {useSelector(getInitials)}
    </TLText>
  </View>
);
