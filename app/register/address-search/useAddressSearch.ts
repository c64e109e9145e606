import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '../../base/useLatest';
import { t } from '../../i18n/translator';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { lookupAddress } from './lookupAddress';
import { type PlaceSuggestion, searchAddress } from './searchAddress';

const PAUSE_IN_TYPING = 500;

export interface AddressSearchListeners {
  onAddressSearchIsFetching?: (isFetching: boolean) => void;
  /** The address of the chosen row, once it is looked up. */
  onSelectedAddress?: (address: ConsumerAddress) => void;
  /** The choice is taken back: the address told before counts no more. */
  onSelectionCleared?: () => void;
}

export type AddressSearch = ReturnType<typeof useAddressSearch>;

/** Suggestions for what is typed, and the address of the chosen one. Only the latest question is answered. */
export function useAddressSearch(listeners: AddressSearchListeners) {
  const countryCode = useSelector(getCountryCode);
  const [isFetching, setIsFetching] = useState(false);
  const [isFetchingLookup, setIsFetchingLookup] = useState(false);
  const [searchResults, setSearchResults] = useState<PlaceSuggestion[]>([]);
  const [errorMessage, setErrorMessage] = useState<string | null>(null);
  const [selectedAddress, setSelectedAddress] = useState<ConsumerAddress>();

  const told = useLatest(listeners);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ search: 0, lookup: 0 }).current;
  useEffect(
    () => () => {
      clearTimeout(pause.current);
      latest.search++;
      latest.lookup++;
    },
    [latest],
  );

  function setSearching(isSearching: boolean) {
    setIsFetching(isSearching);
    told.current.onAddressSearchIsFetching?.(isSearching);
  }

  async function search(text: string) {
    const turn = ++latest.search;
    setErrorMessage(null);
    setSearching(true);
    const found = await searchAddress(text, countryCode).catch(() => null);
    if (turn !== latest.search) return;
    if (found) setSearchResults(found);
    else setErrorMessage(t('address.searchContainer.errors.search'));
    setSearching(false);
  }

  return {
    isFetching,
    isFetchingLookup,
    searchResults,
    errorMessage,
    selectedAddress,

    addressSearch(text: string) {
      clearTimeout(pause.current);
      pause.current = setTimeout(() => search(text), PAUSE_IN_TYPING);
    },

    async addressLookup(placeId: string) {
      const turn = ++latest.lookup;
      setErrorMessage(null);
      setIsFetchingLookup(true);
      const address = await lookupAddress(placeId).catch(() => null);
      if (turn !== latest.lookup) return;
      setIsFetchingLookup(false);
      if (!address) return setErrorMessage(t('address.searchContainer.errors.fetch'));
      setSelectedAddress(address);
      told.current.onSelectedAddress?.(address);
    },

    clearSelectedAddress() {
      latest.lookup++;
      setIsFetchingLookup(false);
      setSelectedAddress(undefined);
      told.current.onSelectionCleared?.();
    },
  };
}
