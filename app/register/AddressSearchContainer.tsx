import { useIsFocused } from '../base/navigation/useIsFocused';
import { t } from '../i18n/translator';
import { AddressSearchInput } from './address-search/AddressSearchInput';
import { AddressSearchInputV1 } from './address-search/AddressSearchInputV1';
import { type AddressSearchListeners, useAddressSearch } from './address-search/useAddressSearch';

interface Props extends AddressSearchListeners {
  /** The text of the chosen row, at its press. Only the newer design tells it. */
  getAddressDescription?: (description: string) => void;
  navigateToManualEntry?: () => void;
  v1Design?: boolean;
  /** Whether the older design may take the focus when it first shows. */
  isScreenFocused?: () => boolean;
}

/** Finds an address in the consumer's country by a part of it. */
export function AddressSearchContainer({
  getAddressDescription,
  navigateToManualEntry,
  v1Design = true,
  isScreenFocused,
  ...listeners
}: Props) {
  const search = useAddressSearch(listeners);
  const isInFront = useIsFocused();
  return v1Design ? (
    <AddressSearchInputV1
      search={search}
      isScreenFocused={isScreenFocused ?? (() => isInFront)}
      navigateToManualEntry={navigateToManualEntry}
    />
  ) : (
    <AddressSearchInput
      search={search}
      placeholder={t('register.nameContainer.addressPlaceholder')}
      getAddressDescription={getAddressDescription}
      navigateToManualEntry={navigateToManualEntry}
    />
  );
}
