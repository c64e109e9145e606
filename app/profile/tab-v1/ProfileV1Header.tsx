/*
 * Puts the consumer's name and avatar side by side, the name taking the width the avatar leaves.
 */
import { View } from 'react-native';
import { atoms } from '../../ui/theme/theme';
import { ConsumerNameText } from '../ConsumerNameText';
import { ProfileAvatar } from '../ProfileAvatar';

export const ProfileV1Header = () => (
  <View style={[atoms.flx_row, atoms.aic, atoms.mt2]}>
    <ConsumerNameText style={[atoms.flx_i, atoms.f2, atoms.b, atoms.mr2]} />
    <ProfileAvatar />
  </View>
);
