import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';

interface Props {
  title?: string;
  subtitle?: string;
  /** The spinner takes the place of all but the titles. */
  isLoading?: boolean;
  /** At the lower edge, or behind the content where that is longer than the screen. */
  footer?: ReactNode;
  children?: ReactNode;
}

export const Page = ({ title, subtitle, isLoading, footer, children }: Props) => (
  <SafeAreaView edges={['bottom']} style={atoms.flx_i}>
    <TLLoadingContainer
      scroll
      header={title}
      subheader={subtitle}
      isLoading={isLoading}
      style={[atoms.pt3, atoms.pb3]}
    >
      {children}
      {footer && <View style={[atoms.mtauto, atoms.pt4]}>{footer}</View>}
    </TLLoadingContainer>
  </SafeAreaView>
);
