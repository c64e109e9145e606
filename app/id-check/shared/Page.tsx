import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isAndroid } from '../../base/platformHelpers';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';

/** Of the stack's transparent header. */
export const HEADER_HEIGHT = isAndroid ? 64 : 44;

interface Props {
  /** The spinner takes the place of everything. */
  isLoading?: boolean;
  /** Leaves room for the stack's transparent header. */
  isUnderHeader?: boolean;
  scrollToEnd?: boolean;
  /** At the lower end of the screen, or after content that is longer. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** A white scrolling page of the identity check. */
export const Page = ({ isLoading, isUnderHeader, scrollToEnd, foot, children }: Props) => (
  <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
    {isUnderHeader && <View style={header} />}
    <TLLoadingContainer scroll isLoading={isLoading} scrollToEnd={scrollToEnd}>
      {children}
      {foot && <View style={[atoms.mtauto, atoms.pt4]}>{foot}</View>}
    </TLLoadingContainer>
  </SafeAreaView>
);

const header = { height: HEADER_HEIGHT };
