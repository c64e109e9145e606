/*
 * Tells the consumer that no store is left to show and offers a button that removes the filters.
 * The optional callback lets the owner of the list react to the reset.
 */
import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLChip } from '../../ui/screens/TLChip';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { clearFilters } from '../store/actions';

export function NoResults({ onFilterReset }: { onFilterReset?: () => void }) {
  const dispatch = useDispatch();

  // The filters are cleared first, so a callback that reads them from the state to load stores
  // again no longer finds them.
  function reset() {
    dispatch(clearFilters());
    onFilterReset?.();
  }

  return (
    <View style={[atoms.aic, atoms.pa3]}>
      <TLText
        accessibilityRole="header"
        I18nId="stores.grid.noResults"
        style={[atoms.f3, atoms.b, atoms.tc, atoms.mb3]}
      />
      <TouchableOpacity accessibilityRole="button" onPress={reset}>
        <TLChip
          text={t('stores.grid.filterResetButton')}
          style={[atoms.bg_black, atoms.mr0]}
          textStyle={[atoms.white, atoms.b]}
        />
      </TouchableOpacity>
    </View>
  );
}
