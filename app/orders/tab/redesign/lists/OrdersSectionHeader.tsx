import { View } from 'react-native';
import { useNavigation } from '../../../../base/navigation/useNavigation';
import { TLButton } from '../../../../ui/buttons/TLButton';
import { TLDottedLine } from '../../../../ui/layout/TLDottedLine';
import { TLText } from '../../../../ui/text/TLText';
import { rounded } from '../../../../ui/theme/rounded';
import { atoms } from '../../../../ui/theme/theme';

interface Props {
  I18nId: string;
  /** A dotted line above it. */
  isBelowOrders?: boolean;
  showSeeAll?: boolean;
}

export function OrdersSectionHeader({ I18nId, isBelowOrders = false, showSeeAll = false }: Props) {
  const navigation = useNavigation();
  return (
    <>
      {isBelowOrders && <TLDottedLine style={atoms.mb3} />}
      <View style={line}>
        <TLText I18nId={I18nId} style={[atoms.f5, atoms.b]} />
        {showSeeAll && (
          <TLButton
            small
            type="primary-dark"
            I18nId="orders.ordersManagement.seeAllCompleted"
            style={[rounded(12), atoms.ph3]}
            textStyle={atoms.f7}
            onPress={() => navigation.navigate('completedOrders')}
          />
        )}
      </View>
    </>
  );
}

const line = [atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mb2, { minHeight: 36 }];
