import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import {
  getCreditLimit,
  getIsFetching as getIsFetchingLimit,
} from '../../../profile/store/creditLimitSelectors';
import { formatMoney } from '../../../ui/format/money';
import { TLInfoButton } from '../../../ui/iconButtons/TLInfoButton';
import { TLHorizontalLoader } from '../../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../../ui/text/TLText';
import { atomSizes, atoms } from '../../../ui/theme/theme';
import { getIsFetching } from '../../store/selectors';
import { getLimitTitle } from '../shared/getLimitTitle';

/** "Available to spend: $650.00", and the way to how that is worked out. */
export function SpendingLimit() {
  const navigation = useNavigation();
  const title = useSelector(getLimitTitle);
  const limit = useSelector(getCreditLimit);
  const isFetchingLimit = useSelector(getIsFetchingLimit);
  const isFetchingOrders = useSelector(getIsFetching);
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
      <TLInfoButton
        size={atomSizes.f5}
        style={infoButton}
        onPress={() => navigation.navigate('creditLimitDisclaimerBottomSheet')}
      />
    </View>
  );
}

const HEIGHT = 22;
const row = [atoms.flx_row, atoms.aic, { minHeight: HEIGHT }];
const grey = [atoms.f6, atoms.gray40];
const infoButton = [atoms.aic, atoms.jcc, { width: atomSizes.f3, height: atomSizes.f3 }];
