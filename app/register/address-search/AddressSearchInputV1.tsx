import { useRef, useState } from 'react';
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import type { TLInputHandle } from '../../ui/inputs/TLInput';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms, palette } from '../../ui/theme/theme';
import { useWhenShown } from '../forms/useWhenShown';
import { ManualEntryLink } from './ManualEntryLink';
import { SearchStatus } from './SearchStatus';
import { SuggestionList } from './SuggestionList';
import type { PlaceSuggestion } from './searchAddress';
import type { AddressSearch } from './useAddressSearch';

interface Props {
  search: AddressSearch;
  isScreenFocused: () => boolean;
  navigateToManualEntry?: () => void;
}

export function AddressSearchInputV1({ search, isScreenFocused, navigateToManualEntry }: Props) {
  const [searchText, setSearchText] = useState('');
  const [addressSelected, setAddressSelected] = useState(false);
  const field = useRef<TLInputHandle>(null);
  useWhenShown(() => {
    if (isScreenFocused()) field.current?.focus();
    ProductAnalytics.logEvent('Onboarding - AddressSearch - Viewed');
  });

  function onSearchTextChanged(text: string) {
    setSearchText(text);
    search.addressSearch(text);
  }
  function rowSelected({ id, description }: PlaceSuggestion) {
    dismissKeyboard();
    search.addressLookup(id);
    setSearchText(description);
    setAddressSelected(true);
  }
  function clearSelectedAddress() {
    setSearchText('');
    setAddressSelected(false);
    search.clearSelectedAddress();
  }

  return (
    <View style={{ flexShrink: 1 }}>
      <View style={[atoms.flx_row, atoms.aife]}>
        <TLValidatedInput
          ref={field}
          accessibilityLabel="searchText"
          placeholder={t('address.searchInput.placeholder')}
          containerStyle={{ width: addressSelected ? '85%' : '100%' }}
          value={searchText}
          // A long address shows its beginning.
          selection={addressSelected ? start : undefined}
          onChangeText={onSearchTextChanged}
          onFocus={addressSelected ? clearSelectedAddress : undefined}
        />
        {addressSelected && (
          <TLCloseButton
            relative
            small
            color={palette.darkGray}
            style={[atoms.aife, atoms.pb1, { width: '15%' }]}
            onPress={clearSelectedAddress}
          />
        )}
      </View>
      {search.errorMessage && <TLErrorText style={atoms.mt3}>{search.errorMessage}</TLErrorText>}
      <ManualEntryLink onPress={navigateToManualEntry} />
      <SearchStatus search={search} text={searchText} />
      <SuggestionList search={search} onChoose={rowSelected} />
    </View>
  );
}

const start = { start: 0, end: 0 };
