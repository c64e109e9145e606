import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TLContainer } from '../layout/TLContainer';
import { TLLoadingContainer } from '../screens/TLLoadingContainer';
import { atoms } from '../theme/theme';

interface Props {
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const PinBody = ({ isLoading = false, style, children }: Props) =>
  isLoading ? (
    <TLLoadingContainer isLoading style={style} />
  ) : (
    <TLContainer style={[atoms.flx_i, atoms.ph0, atoms.mh3, style]}>{children}</TLContainer>
  );
