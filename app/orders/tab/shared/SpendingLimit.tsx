import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { InfoIconBlack } from '../../../icons/IconIndex';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import {
  getCreditLimit,
  getIsFetching as getIsFetchingLimit,
} from '../../../profile/store/creditLimitSelectors';
import { useNavigation } from '../../../shell/navigation/core/useNavigation';
import { formatMoney } from '../../../ui/format/money';
import { TLHorizontalLoader } from '../../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../../ui/text/TLText';
import { atomSizes, atoms } from '../../../ui/theme/theme';
import { getIsFetching } from '../../store/selectors';

/** "Available to spend: $650.00", and the way to how that is worked out. */
export function SpendingLimit() {
  const navigation = useNavigation();
  const country = useSelector(getCountryCode);
  const limit = useSelector(getCreditLimit);
  const isFetchingLimit = useSelector(getIsFetchingLimit);
  const isFetchingOrders = useSelector(getIsFetching);
  const title = `orders.orderHeader.limitTransparency.title${country === 'US' ? '-US' : ''}`;
  return (
    <View style={row}>
      <TLText I18nId={title} style={grey}>
        {': '}
      </TLText>
      {isFetchingLimit || isFetchingOrders ? (
        <TLHorizontalLoader width={60} height={HEIGHT} />
      ) : (
        <TLText style={grey}>{formatMoney(limit)}</TLText>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Information button"
        style={infoButton}
        onPress={() => navigation.navigate('creditLimitDisclaimerBottomSheet')}
      >
        <InfoIconBlack size={atomSizes.f5} />
      </TouchableOpacity>
    </View>
  );
}

const HEIGHT = 22;
const row = [atoms.flx_row, atoms.aic, { minHeight: HEIGHT }];
const grey = [atoms.f6, atoms.gray40];
const infoButton = [atoms.aic, atoms.jcc, { width: atomSizes.f3, height: atomSizes.f3 }];
