import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';

/** Leads to the other half of the older sheet. */
export const SheetLink = (link: { I18nId: string; onPress: () => void }) => (
  <TLBlueLink {...link} style={[atoms.black, atoms.underline, atoms.tc, atoms.pv3]} />
);
