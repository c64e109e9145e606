/*
 * Shows the saved cards, then Apple Pay, in the newer design of the profile's list.
 * `usePaymentList` holds the selection and the preference, and this screen hands them to the rows
 * and the footer. The button that confirms scrolls with the list, while the one that adds a card
 * stays below it.
 */
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../../ui/buttons/TLButton';
import { LineSeparator } from '../../ui/layout/LineSeparator';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { type PaymentListOptions, usePaymentList } from '../payment-list/usePaymentList';
import { CardsError } from '../rows/CardsError';
import { navigateToPaymentMethod } from '../store/paymentMethodNavigationActions';
import { CardListItemV2 } from './CardListItemV2';
import { PaymentListFooterV2 } from './PaymentListFooterV2';

/**
 * Declaration merging adds this route to the global interface, so its parameters have the same
 * type as the screen's props.
 */
declare global {
  interface RouteParameters {
    paymentMethods: PaymentListOptions;
  }
}

/**
 * Opened without parameters, it has neither a button that saves nor saving at a tap: `canSave` is
 * then falsy and the footer gets no handler.
 */
export function PaymentMethodsScreen({ showDoneButton, saveOnSelect = false }: PaymentListOptions) {
  const dispatch = useDispatch();
  // The flag also decides what follows a save: with false, the hook asks to go back afterwards.
  const list = usePaymentList(saveOnSelect);
  // A mark that nothing can save would name the wrong method as the preferred one.
  const canSave = saveOnSelect || showDoneButton;
  // Separators stand before a card, not after it, so three cards get two lines. An only card is
  // both first and last, as its index 0 equals the length less 1. `select()` without a token
  // chooses Apple Pay.
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer
        header={t('payments.container.paymentMethodsTab')}
        isLoading={list.isLoading}
        style={[atoms.bg_white, atoms.pa3]}
      >
        <ScrollView showsVerticalScrollIndicator={false} style={[atoms.flx_i, atoms.mv3]}>
          {list.cards.map((card, index) => (
            <Fragment key={card.token}>
              {index > 0 && <LineSeparator />}
              <CardListItemV2
                showPreferredLabel
                card={card}
                selected={card.token === list.selection}
                applePaySelected={list.isApplePayPreferred}
                isApplePayPossibleAndUsable={list.isApplePayUsable}
                isFirstItem={index === 0}
                isLastItem={index === list.cards.length - 1}
              />
            </Fragment>
          ))}
          <PaymentListFooterV2
            selected={list.isApplePaySelected}
            updatePreferredPaymentMethod={canSave ? () => list.select() : undefined}
          />
          <CardsError />
          {showDoneButton && (
            <TLButton
              buttonV2
              testID="doneBtn"
              I18nId="payments.container.confirm"
              style={atoms.mt3}
              disabled={!list.canConfirm}
              onPress={list.confirm}
            />
          )}
        </ScrollView>
        <TLButton
          buttonV2
          semiRounded
          fullWidth
          testID="addNewCardLink"
          I18nId="payments.list.footer"
          onPress={() => dispatch(navigateToPaymentMethod())}
        />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
