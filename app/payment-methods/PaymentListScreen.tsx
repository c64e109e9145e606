import { Fragment, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SafeAreaView } from '../platform/SafeAreaView';
import { TLButton } from '../ui/buttons/TLButton';
import { TLLoadingContainer } from '../ui/screens/TLLoadingContainer';
import { atoms } from '../ui/theme/theme';
import { CardListItem } from './CardListItem';
import { PaymentListFooter } from './payment-list/PaymentListFooter';
import { PaymentListHeader } from './payment-list/PaymentListHeader';
import { type PaymentListOptions, usePaymentList } from './payment-list/usePaymentList';
import { CardsError } from './rows/CardsError';
import { deleteCard } from './store/actions';
import { navigateToPaymentMethod } from './store/paymentMethodNavigationActions';

declare global {
  interface RouteParameters {
    paymentList: PaymentListOptions;
  }
}

export function PaymentListScreen({ showDoneButton, saveOnSelect = false }: PaymentListOptions) {
  const dispatch = useDispatch();
  const list = usePaymentList(saveOnSelect);
  const [editMode, setEditMode] = useState(false);

  function remove(token: string) {
    setEditMode(false);
    dispatch(deleteCard(token));
  }

  function add() {
    setEditMode(false);
    dispatch(navigateToPaymentMethod());
  }

  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer
        isLoading={list.isLoading}
        style={atoms.pb0}
        header={
          <PaymentListHeader
            cards={list.cards}
            editMode={editMode}
            toggleEditMode={() => setEditMode(!editMode)}
          />
        }
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={atoms.pb3}>
          {list.cards.map((card, index) => (
            <Fragment key={card.token}>
              {index > 0 && <View style={line} />}
              <CardListItem
                showPreferredLabel
                card={card}
                selected={card.token === list.selection}
                editMode={editMode}
                applePaySelected={list.isApplePayPreferred}
                isApplePayPossibleAndUsable={list.isApplePayUsable}
                onPress={list.select}
                onCardDelete={remove}
              />
            </Fragment>
          ))}
          <PaymentListFooter
            selected={list.isApplePaySelected}
            updatePreferredPaymentMethod={() => list.select()}
            onAddNewPaymentMethod={add}
          />
          <CardsError />
          {showDoneButton && (
            <TLButton
              testID="doneBtn"
              I18nId="payments.container.confirm"
              style={atoms.mt3}
              disabled={!list.canConfirm}
              onPress={list.confirm}
            />
          )}
        </ScrollView>
      </TLLoadingContainer>
    </SafeAreaView>
  );
}

const line = [atoms.b__strokeGray, { borderBottomWidth: 0.125 }];
