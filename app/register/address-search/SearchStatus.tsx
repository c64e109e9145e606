import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { AddressSearch } from './useAddressSearch';

/** Tells why there is no list yet. */
export function SearchStatus({ search, text }: { search: AddressSearch; text: string }) {
  if (search.isFetching) return <TLText I18nId="address.searching" style={status} />;
  if (text && !search.searchResults.length) {
    return <TLText I18nId="address.noMatchesFound" style={status} />;
  }
  return null;
}

const status = [atoms.f5, atoms.gray40, atoms.mv3];
