/*
 * Sets a title in the page size that `titleSizes` holds.
 */
import { TLTitleText } from '../../ui/text/TLTitleText';
import { titleSizes } from './titleSizes';

export const PageTitle = ({ children }: { children: string }) => (
  <TLTitleText style={titleSizes.page}>{children}</TLTitleText>
);
