import { Fragment, type ReactNode } from 'react';
import { ScrollView, TouchableOpacity } from 'react-native';
import { TLListSeparator } from '../../ui/screens/TLListSeparator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { PlaceSuggestion } from './searchAddress';
import type { AddressSearch } from './useAddressSearch';

interface Props {
  search: AddressSearch;
  /** Bold where it first stands in a row. */
  highlighted?: string;
  onChoose: (suggestion: PlaceSuggestion) => void;
}

/** Goes when a row is chosen, and comes back when that choice is cleared or fails. */
export function SuggestionList({ search, highlighted = '', onChoose }: Props) {
  if (search.isFetchingLookup || search.selectedAddress) return null;
  return (
    <ScrollView
      accessibilityLabel="contentScroll"
      keyboardShouldPersistTaps="always"
      style={{ flexGrow: 0 }}
    >
      {search.searchResults.map((suggestion, place) => (
        <Fragment key={suggestion.id}>
          {place > 0 && <TLListSeparator style={atoms.mh0} />}
          <TouchableOpacity
            accessibilityRole="button"
            style={atoms.pv3}
            onPress={() => onChoose(suggestion)}
          >
            <TLText style={atoms.f5}>{highlight(suggestion.description, highlighted)}</TLText>
          </TouchableOpacity>
        </Fragment>
      ))}
    </ScrollView>
  );
}

function highlight(description: string, typed: string): ReactNode {
  const start = typed ? description.indexOf(typed) : -1;
  if (start < 0) return description;
  return (
    <>
      {description.slice(0, start)}
      <TLText style={[atoms.f5, atoms.b]}>{typed}</TLText>
      {description.slice(start + typed.length)}
    </>
  );
}
