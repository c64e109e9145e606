/*
 * Shows two equal halves, each with its own loading state and its own way to try again, so one
 * figure can fail or reload without the other. The limit comes from a hook, the total from the
 * orders slice.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { t } from '../../../i18n/translator';
import { InfoIconOutlined } from '../../../icons/IconIndex';
import { formatMoney } from '../../../ui/format/money';
import { TLActivityIndicator } from '../../../ui/loading/TLActivityIndicator';
import { TLText } from '../../../ui/text/TLText';
import { TouchArea } from '../../../ui/theme/TouchArea';
import { atoms } from '../../../ui/theme/theme';
import { getAmountDueSummary } from '../../store/actions';
import {
  getAreSumsUnknown,
  getIsFetchingOwed,
  getPaymentSummaryTotalOwed,
} from '../../store/selectors';
import { getLimitTitle } from '../shared/getLimitTitle';
import { UnknownAmount } from '../shared/UnknownAmount';
import { useSpendingLimit } from '../shared/useSpendingLimit';
import { VerticalRule } from './VerticalRule';

/** What the consumer may spend, beside what is owed. */
export function OrderTotalsHeader() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const limitTitle = useSelector(getLimitTitle);
  const limit = useSpendingLimit();
  // When the service gave no total, the longest period stands in: with periods 15, 30 and 60, the
  // sum under 60.
  const total = formatMoney(useSelector(getPaymentSummaryTotalOwed));
  // Reading a further page of the list doesn't count here, so scrolling leaves the total
  // uncovered.
  const isFetchingTotal = useSelector(getIsFetchingOwed);
  // Ends the waiting as well: with neither a total nor this, the half keeps its spinner instead of
  // standing blank.
  const isTotalUnknown = useSelector(getAreSumsUnknown);
  return (
    <View style={atoms.flx_row}>
      <Half title={limitTitle} amount={limit.amount} isLoading={limit.isLoading}>
        {!limit.amount && <UnknownAmount style={amountText} onTryAgain={limit.tryAgain} />}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.spoken.information')}
          style={atoms.ml2}
          onPress={() => navigation.navigate('creditLimitDisclaimerModal')}
        >
          <TouchArea hitSlop={10} />
          <InfoIconOutlined size={20} />
        </TouchableOpacity>
      </Half>
      <VerticalRule />
      <Half
        title="orders.orderHeader.total.title"
        amount={total}
        isLoading={isFetchingTotal || !(total || isTotalUnknown)}
      >
        {isTotalUnknown && (
          <UnknownAmount style={amountText} onTryAgain={() => dispatch(getAmountDueSummary())} />
        )}
      </Half>
    </View>
  );
}

interface HalfProps {
  title: string;
  amount: string | null;
  isLoading: boolean;
  /** Beside the amount. */
  children?: ReactNode;
}

/**
 * The spinner lies on a white cover over the content instead of replacing it, so the half keeps
 * its height while loading.
 */
const Half = ({ title, amount, isLoading, children }: HalfProps) => (
  <View style={[atoms.flx_i, atoms.aic, atoms.jcc]}>
    <TLText I18nId={title} style={[atoms.f6, atoms.tc]} />
    <View style={[atoms.flx_row, atoms.aic]}>
      <TLText style={amountText}>{amount}</TLText>
      {children}
    </View>
    {isLoading && (
      <View style={[atoms.absolute_fill, atoms.aic, atoms.jcc, atoms.bg_white]}>
        <TLActivityIndicator accessibilityLabel="loading" style={{ width: 30 }} />
      </View>
    )}
  </View>
);

/**
 * Shared with `UnknownAmount`, so that a missing figure is styled like a known one.
 */
const amountText = [atoms.f3, atoms.b];
