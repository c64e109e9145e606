import { TLInput, type TLInputProps } from '../../ui/inputs/TLInput';
import { atoms } from '../../ui/theme/theme';

export const MenuField = (field: TLInputProps) => (
  <TLInput standardPlaceholder autoCapitalize="none" style={atoms.f5} {...field} />
);
