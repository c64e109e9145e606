/*
 * Lays out a label, the amount and an info button in one row. The place of the amount holds a
 * loader, the amount or a way to try again, depending on useSpendingLimit and on whether the
 * orders are being fetched. The info button works in all three cases.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { t } from '../../../i18n/translator';
import { TLInfoButton } from '../../../ui/iconButtons/TLInfoButton';
import { TLHorizontalLoader } from '../../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../../ui/text/TLText';
import { atomSizes, atoms } from '../../../ui/theme/theme';
import { getIsFetchingOwed } from '../../store/selectors';
import { getLimitTitle } from '../shared/getLimitTitle';
import { UnknownAmount } from '../shared/UnknownAmount';
import { useSpendingLimit } from '../shared/useSpendingLimit';

/** "Available to spend: $650.00", and the way to how that is worked out. */
export function SpendingLimit() {
  const navigation = useNavigation();
  // A translation key and not yet a text, so it goes through t before it is put into the label.
  const title = useSelector(getLimitTitle);
  // Loading goes before an amount that is already there. Once nothing loads, a missing amount
  // leads to the retry.
  const limit = useSpendingLimit();
  // TotalOwingHeader waits for the same selector, so the limit doesn't appear while the total
  // above it is still loading.
  const isFetchingOrders = useSelector(getIsFetchingOwed);
  return (
    <View style={row}>
      <TLText style={[grey, { flexShrink: 1 }]}>
        {t('sharedComponents.labelled', { label: t(title), value: '' })}
      </TLText>
      {limit.isLoading || isFetchingOrders ? (
        <TLHorizontalLoader width={60} height={HEIGHT} />
      ) : limit.amount ? (
        <TLText style={grey}>{limit.amount}</TLText>
      ) : (
        <UnknownAmount style={grey} onTryAgain={limit.tryAgain} />
      )}
      <TLInfoButton
        size={atomSizes.f5}
        style={infoButton}
        onPress={() => navigation.navigate('creditLimitDisclaimerBottomSheet')}
      />
    </View>
  );
}

/**
 * Both the height of the loader and the least height of the row, so the swap doesn't move what
 * lies below. Being a minimum, it lets enlarged text grow.
 */
const HEIGHT = 22;
const row = [atoms.flx_row, atoms.aic, { minHeight: HEIGHT }];
const grey = [atoms.f6, atoms.gray40];
const infoButton = [atoms.aic, atoms.jcc, { width: atomSizes.f3, height: atomSizes.f3 }];
