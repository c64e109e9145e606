import { useEffect } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToOrders } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { InfoIconBlack } from '../../icons/IconIndex';
import { preloadOrders } from '../../orders/store/actions';
import * as orders from '../../orders/store/selectors';
import { inOneLine } from '../../platform/inOneLine';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
import { clearCreditLimitFailure, getCreditLimit } from '../../profile/store/creditLimitActions';
import * as creditLimit from '../../profile/store/creditLimitSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { formatMoney } from '../../ui/format/money';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { TouchArea } from '../../ui/theme/TouchArea';
import { atoms } from '../../ui/theme/theme';
import { updateShowFavoritesInBudgetingMode } from '../store/actions';
import { PlanBudgetRow } from './PlanBudgetRow';
import { PossibleSchedule } from './PossibleSchedule';
import type { SelectedTotal } from './sumUp';

declare global {
  interface RouteParameters {
    favouritesPlanBudgetBottomSheet: {
      totalAmountSelected: SelectedTotal;
      hasMultipleCurrencies: boolean;
    };
  }
}

export function FavouritesPlanBudgetBottomSheet({
  navigation,
  totalAmountSelected: total,
  hasMultipleCurrencies,
}: ScreenProps<'favouritesPlanBudgetBottomSheet'>) {
  const dispatch = useDispatch();
  const limit = useSelector(creditLimit.getCreditLimit);
  const hasLimit = useSelector(creditLimit.getIsCreditLimitFetched);
  const isFetchingLimit = useSelector(creditLimit.getIsFetching);
  const errorMessage = useSelector(creditLimit.getErrorMessage);
  const owed = useSelector(orders.getPaymentSummaryTotalOwed);
  const isFetchingOrders = useSelector(orders.getIsFetching);
  const isOverdue = useSelector(orders.getHasOverdueOrders);
  useFreshFigures();

  function makePayment() {
    moveNow(navigateToOrders());
    dispatch(updateShowFavoritesInBudgetingMode(false));
  }

  const info = (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('favorites.budgetingPlanModal.availableToSpend')}
      style={atoms.ml2}
      onPress={() => navigation.navigate('creditLimitDisclaimerBottomSheet')}
    >
      <TouchArea hitSlop={12} />
      <InfoIconBlack size={16} />
    </TouchableOpacity>
  );

  return (
    <TLBottomSheet
      hidePill
      showCloseButton
      title={t('favorites.budgetingPlanModal.title')}
      onClose={() => errorMessage && dispatch(clearCreditLimitFailure())}
    >
      <ScrollView bounces={false} contentContainerStyle={sheetBody}>
        <TLText semibold {...inOneLine} style={[atoms.f0, atoms.tc, atoms.mt2]}>
          {total.formattedAmount}
        </TLText>
        <TLText
          I18nId="favorites.budgetingPlanModal.totalAmount"
          style={[atoms.f5, atoms.b, atoms.tc]}
        />
        {hasMultipleCurrencies && (
          <TLText
            I18nId="favorites.budgetingPlanModal.multipleCurrenciesDisclaimer"
            style={[atoms.f7, atoms.gray40, atoms.tc]}
          />
        )}
        <PlanBudgetRow
          label="favorites.budgetingPlanModal.availableToSpend"
          labelIcon={info}
          isLoading={isFetchingLimit || !hasLimit}
          containerStyles={[rounded(12), atoms.br__top, atoms.mt4]}
        >
          {formatMoney(limit)}
        </PlanBudgetRow>
        <PlanBudgetRow
          label="favorites.budgetingPlanModal.currentlyOwe"
          isLoading={isFetchingOrders}
          containerStyles={[rounded(12), atoms.br__bottom, { marginTop: 1 }]}
        >
          {formatMoney(owed)}
        </PlanBudgetRow>
        <View style={{ minHeight: 180 }}>
          {isFetchingLimit ? (
            <LoadingBody />
          ) : (
            <>
              {isOverdue ? (
                <TLButton
                  I18nId="favorites.budgetingPlanModal.makePayment"
                  style={[rounded(12), { marginTop: 40 }]}
                  onPress={makePayment}
                />
              ) : (
                <PossibleSchedule amount={total.amount} />
              )}
              {errorMessage ? (
                <TLErrorText style={[atoms.tc, atoms.mt3]}>{errorMessage}</TLErrorText>
              ) : null}
            </>
          )}
        </View>
      </ScrollView>
    </TLBottomSheet>
  );
}

/** The orders at each opening, the limit once per sign-in. */
function useFreshFigures() {
  const store = useStore<StoreState>();
  useEffect(
    () =>
      runAfterInteractions(() => {
        const state = store.getState();
        if (!creditLimit.getIsFetching(state) && !creditLimit.getIsCreditLimitFetched(state))
          store.dispatch(getCreditLimit());
        if (!orders.getIsFetching(state)) store.dispatch(preloadOrders());
      }),
    [store],
  );
}
