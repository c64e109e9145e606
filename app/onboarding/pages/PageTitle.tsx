import { isLargePhone } from '../../shell/platformHelpers';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';

export const PageTitle = ({ children }: { children: string }) => (
  <TLTitleText accessibilityRole="header" style={isLargePhone ? atoms.f1 : atoms.f2}>
    {children}
  </TLTitleText>
);
