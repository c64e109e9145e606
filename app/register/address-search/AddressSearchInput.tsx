/*
 * Lets the consumer type part of an address, pick a suggestion and see its text in the field. The
 * typed text and the mark of a selection are kept here, while the suggestions, the looked-up
 * address and the error belong to the search object. Typing feeds the search, choosing starts a
 * lookup by id, and returning to a chosen address clears it for a new search.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLTextInput } from '../../ui/inputs/TLTextInput';
import { TLListSeparator } from '../../ui/screens/TLListSeparator';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms, palette } from '../../ui/theme/theme';
import { ManualEntryLink } from './ManualEntryLink';
import { SearchStatus } from './SearchStatus';
import { SuggestionList } from './SuggestionList';
import type { PlaceSuggestion } from './searchAddress';
import type { AddressSearch } from './useAddressSearch';

interface Props {
  search: AddressSearch;
  placeholder?: string;
  getAddressDescription?: (description: string) => void;
  navigateToManualEntry?: () => void;
}

export function AddressSearchInput({
  search,
  placeholder = t('address.searchInput.placeholder'),
  getAddressDescription,
  navigateToManualEntry,
}: Props) {
  const [text, setText] = useState('');
  // True from the choice of a suggestion until the next typing or clearing; it also brings up the
  // close button and the room for it.
  const [isSelected, setIsSelected] = useState(false);
  const field = useRef<TextInput>(null);

  // Any typing ends the selection, as the text no longer has to match the chosen suggestion.
  function type(typed: string) {
    setIsSelected(false);
    setText(typed);
    search.addressSearch(typed);
  }
  // Runs on focus and on a press of the close button. After a choice it drops the address and
  // empties both the field and the search; before one it leaves the typed text as it is.
  function begin() {
    if (isSelected) {
      search.clearSelectedAddress();
      type('');
    }
    ProductAnalytics.logEvent('Onboarding - AddressSearch - Viewed');
  }
  function choose({ id, description }: PlaceSuggestion) {
    dismissKeyboard();
    // The field has to lose the focus here, or a later tap on it would not fire onFocus and so
    // would not clear the choice.
    field.current?.blur();
    search.addressLookup(id);
    getAddressDescription?.(description);
    // Sets the text directly, because going through type would start a new search for the
    // description and undo the selection.
    setText(description);
    setIsSelected(true);
  }

  return (
    <View style={{ flexShrink: 1 }}>
      <TLTextInput
        ref={field}
        accessibilityLabel="searchText"
        placeholder={placeholder}
        autoFocus
        autoCorrect={false}
        style={isSelected && { paddingRight: 48 }}
        value={text}
        onChangeText={type}
        onFocus={begin}
      >
        {isSelected && (
          <TLCloseButton
            relative
            small
            color={palette.darkGray}
            style={[atoms.absolute, atoms.right_1]}
            onPress={begin}
          />
        )}
      </TLTextInput>
      <SearchStatus search={search} text={text} />
      <SuggestionList search={search} highlighted={text} onChoose={choose} />
      {search.errorMessage && <TLErrorText style={atoms.mt3}>{search.errorMessage}</TLErrorText>}
      {text !== '' && !search.selectedAddress && <TLListSeparator style={atoms.mh0} />}
      <ManualEntryLink onPress={navigateToManualEntry} />
    </View>
  );
}
