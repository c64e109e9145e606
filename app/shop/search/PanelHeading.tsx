/*
 * Draws a translated heading and marks it as a header for screen readers.
 */
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export const PanelHeading = ({ I18nId }: { I18nId: string }) => (
  <TLText accessibilityRole="header" I18nId={I18nId} style={[atoms.f4, atoms.b, atoms.mv1]} />
);
