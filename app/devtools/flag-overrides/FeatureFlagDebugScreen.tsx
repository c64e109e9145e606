import { useState } from 'react';
import { FlatList } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '../../base/constants/storageKeys';
import { showAlert } from '../../platform/alert';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { removeItems, setItem } from '../../platform/storage';
import { clearFlagDebugOverrides } from '../../services/flags/store/actions';
import { getDebugFeatureFlags } from '../../services/flags/store/selectors';
import { TLContainer } from '../../ui/layout/TLContainer';
import { longList } from '../../ui/lists/longList';
import { atoms } from '../../ui/theme/theme';
import { MenuButton } from '../menu/MenuButton';
import { MenuField } from '../menu/MenuField';
import { sortFlags } from '../sortFlags';
import { FlagRow } from './FlagRow';

/** It allows installing code: only the flag service may switch it on. */
const DEBUG_MENU = 'debug-menu-enabled';

const getOverrides = ({ featureFlags }: StoreState) => featureFlags.overrides;

export function FeatureFlagDebugScreen() {
  const dispatch = useDispatch();
  const flags = useSelector(getDebugFeatureFlags);
  const overrides = useSelector(getOverrides);
  const [searchValue, setSearchValue] = useState('');

  const rows = sortFlags(flags)
    .filter(([name]) => name !== DEBUG_MENU)
    .filter(([name]) => name.toLowerCase().includes(searchValue.toLowerCase()))
    .map(([name, variation]) => ({ name, variation, override: overrides[name] }));

  const persist = () =>
    tellOutcome(
      setItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY, JSON.stringify(overrides)),
      'Overrides persisted, will be applied on next launch',
    );

  function clear() {
    tellOutcome(removeItems(FEATURE_FLAG_OVERRIDE_STORAGE_KEY), 'Overrides cleared');
    dispatch(clearFlagDebugOverrides());
  }

  return (
    <SafeAreaView edges={['bottom']} style={atoms.flx_i}>
      <TLContainer style={atoms.pv2}>
        <MenuField
          autoFocus
          placeholder="Type FF name to search"
          value={searchValue}
          onChangeText={setSearchValue}
        />
        <MenuButton onPress={persist}>Persist all overrides</MenuButton>
        <MenuButton type="secondary" onPress={clear}>
          Clear all overrides
        </MenuButton>
      </TLContainer>
      <FlatList
        {...longList}
        data={rows}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <FlagRow {...item} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={atoms.ph4}
      />
    </SafeAreaView>
  );
}

async function tellOutcome(storing: Promise<void>, done: string) {
  const text = await storing.then(
    () => done,
    (error: Error) => error.message,
  );
  showAlert('Feature flags', text, [{ text: 'OK' }]);
}
