import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LoadingBody } from '../ui/screens/LoadingBody';
import { atoms } from '../ui/theme/theme';

/** Shows only a spinner while loading. The children are hidden, not removed: what was typed and chosen is still there after it. */
export const BehindSpinner = ({
  isLoading,
  children,
}: {
  isLoading: boolean;
  children: ReactNode;
}) => (
  <>
    {isLoading && <LoadingBody style={atoms.bg_white} />}
    <View style={[atoms.flx_i, isLoading && hidden]}>{children}</View>
  </>
);

const hidden = { display: 'none' } as const;
