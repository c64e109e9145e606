import type { StyleProp, ViewStyle } from 'react-native';
import { TLButton } from '../../ui/buttons/TLButton';
import { rounded } from '../../ui/theme/rounded';

interface Props {
  onPress: () => void;
  disabled?: boolean;
  editMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const CreateWishlistButton = ({ editMode = false, style, ...rest }: Props) => (
  <TLButton
    {...rest}
    I18nId={editMode ? 'favorites.wishlists.management.save' : 'favorites.wishlists.createList'}
    style={[rounded(12), style]}
  />
);
