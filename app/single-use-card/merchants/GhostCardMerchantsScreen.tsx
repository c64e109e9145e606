/*
 * Lists the ghost card merchants from the store in two columns, under a header that stays put
 * while the tiles scroll. The commission label is the footer of the list, so it comes after the
 * last tile.
 */
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getGhostCardMerchants } from '../../services/flags/store/selectors';
import { longList } from '../../ui/lists/longList';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { CommissionLabel } from '../CommissionLabel';
import { GhostCardMerchantTile } from './GhostCardMerchantTile';

export function GhostCardMerchantsScreen() {
  // The list takes each merchant's name as its key, so two merchants of one name would clash.
  const merchants = useSelector(getGhostCardMerchants);
  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <TLText
        accessibilityRole="header"
        I18nId="ghostCard.shopHeaderTitle"
        style={[atoms.f2, atoms.b, atoms.ma3]}
      />
      <FlatList
        {...longList}
        data={merchants}
        numColumns={2}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <GhostCardMerchantTile item={item} />}
        columnWrapperStyle={atoms.jcsb}
        contentContainerStyle={[atoms.pl3, atoms.pr2, atoms.pb4]}
        ListFooterComponent={<CommissionLabel />}
      />
    </View>
  );
}
