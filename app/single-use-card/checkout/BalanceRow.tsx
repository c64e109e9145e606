import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { TolvenarAvatarIcon } from '../../icons/IconIndex';
import { ConsumerNameText } from '../../profile/ConsumerNameText';
import {
  getCreditLimit,
  getErrorMessage,
  getIsCreditLimitFetched,
  getIsFetching,
} from '../../profile/store/creditLimitSelectors';
import { formatMoney } from '../../ui/format/money';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** Who pays, and what they have left to spend. */
export const BalanceRow = () => (
  <View style={[atoms.flx_row, atoms.aic, atoms.pa3, atoms.bb, atoms.b__gray90]}>
    <TolvenarAvatarIcon size={40} />
    <View style={[atoms.flx_i, atoms.ml3]}>
      <ConsumerNameText fullName style={[atoms.f5, atoms.b]} />
      <View style={[atoms.flx_row, atoms.flx_wrap, atoms.aic]}>
        <TLText I18nId="ghostCard.createCard.availableBalance" style={atoms.f6} />
        <Balance />
      </View>
    </View>
  </View>
);

function Balance() {
  const creditLimit = useSelector(getCreditLimit);
  const isKnown = useSelector(getIsCreditLimitFetched);
  const isFetching = useSelector(getIsFetching);
  const failure = useSelector(getErrorMessage);
  if (isFetching || !(isKnown || failure)) {
    return <TLHorizontalLoader width={50} height={14} testID="balanceLoader" />;
  }
  return (
    <TLText style={[atoms.f6, { flexShrink: 1 }, !isKnown && atoms.accessory5]}>
      {isKnown ? formatMoney(creditLimit) : failure}
    </TLText>
  );
}
