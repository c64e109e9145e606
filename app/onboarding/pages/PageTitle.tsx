import { TLTitleText } from '../../ui/text/TLTitleText';
import { titleSizes } from './titleSizes';

export const PageTitle = ({ children }: { children: string }) => (
  <TLTitleText accessibilityRole="header" style={titleSizes.page}>
    {children}
  </TLTitleText>
);
