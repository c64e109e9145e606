/*
 * Lets the consumer choose, delete or add a payment method on two tabs, one with the saved methods
 * and one with the card form. Cards, posting state and messages come from the store, while the
 * open tab, edit mode and last submitted card are local. Choosing saves at once. Adding goes
 * through an action with a callback, which returns to the first tab and empties the form's
 * starting values.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getAchAddBankEnabled } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { useTextScale } from '../../ui/inputs/useTextScale';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TabView } from '../../ui/tabBar/TabView';
import { TLTabSelector } from '../../ui/tabBar/TLTabSelector';
import { atoms } from '../../ui/theme/theme';
import { getIsApplePayPreferredPaymentMethod } from '../apple-pay/store/selectors';
import { LearnApplePayLink } from '../LearnApplePayLink';
import { useCardList } from '../payment-list/useCardList';
import { useSavePreferred } from '../payment-list/useSavePreferred';
import { CardsError } from '../rows/CardsError';
import { NoCardsNotice } from '../rows/NoCardsNotice';
import { deleteCard, paymentAddCard, resetNewCard } from '../store/actions';
import type { NewCard } from '../store/records';
import { getErrorMessage, getFailureMessage, getIsPosting } from '../store/selectors';
import { NewPaymentMethod } from './NewPaymentMethod';
import { PaymentListHeader } from './PaymentListHeader';
import { SavedMethods } from './SavedMethods';

declare global {
  interface RouteParameters {
    tolvenarCardPaymentList: {
      /**
       * Adds a button below the list that goes back. It stays disabled until something has been
       * chosen or added on this visit.
       */
      showDoneButton?: boolean;
      /** Here a tap always saves; with this it also goes back. */
      saveOnSelect?: boolean;
    };
  }
}

/**
 * The position of 'existing' in `tabs` below; the two have to agree.
 */
const EXISTING = 0;

export function TolvenarCardPaymentListScreen({
  navigation,
  showDoneButton,
  saveOnSelect = false,
}: ScreenProps<'tolvenarCardPaymentList'>) {
  const dispatch = useDispatch();
  const { cards, isFetching, isLoading } = useCardList();
  const save = useSavePreferred(saveOnSelect);
  const isPosting = useSelector(getIsPosting);
  const errorMessage = useSelector(getErrorMessage);
  const failureMessage = useSelector(getFailureMessage);
  const offersBanks = useSelector(getAchAddBankEnabled);
  const isApplePayPreferred = useSelector(getIsApplePayPreferredPaymentMethod);
  const isTextLarge = useTextScale() > 1;
  const [index, setIndex] = useState(EXISTING);
  const [editMode, setEditMode] = useState(false);
  const [hasChosen, setHasChosen] = useState(false);
  // The card as last submitted, which also seeds the form. Only the callback in `add` empties it,
  // so after a refusal the typed values are still there.
  const [submitted, setSubmitted] = useState<NewCard>({});

  // Runs for a switch by the consumer and drops the new card's state in the store. The callback in
  // `add` sets the index directly and so skips this.
  function changeTab(next: number) {
    setIndex(next);
    dispatch(resetNewCard());
  }

  // A call without a token comes from the Apple Pay row.
  function choose(token?: string) {
    save(token);
    setHasChosen(true);
  }

  // Each deletion ends edit mode, so deleting another card takes a new press on the edit link.
  function remove(token: string) {
    setEditMode(false);
    dispatch(deleteCard(token));
  }

  function add(card: NewCard) {
    // Set before the action, so the form is seeded with the typed values while the request runs.
    setSubmitted(card);
    dispatch(
      paymentAddCard(card, 'PROFILE', () => {
        // The added card counts as a choice, so the done button is enabled without a further tap.
        setIndex(EXISTING);
        setSubmitted({});
        setHasChosen(true);
      }),
    );
  }

  // The order sets the indexes, and renderScene tells the scenes apart by `key`.
  const tabs = [
    { key: 'existing', title: t('cards.paymentContainer.paymentMethodsTab') },
    { key: 'new', title: t('cards.paymentContainer.newCardTabNew') },
  ];

  // The empty flexible view takes the spare height and so pushes the error, button and link to the
  // bottom.
  const existing = (
    <>
      <SavedMethods editMode={editMode} onChoose={choose} onDelete={remove} />
      <View style={atoms.flx_i} />
      <CardsError />
      {showDoneButton && (
        <TLButton
          semiRounded
          testID="doneBtn"
          style={atoms.mt3}
          disabled={!hasChosen}
          onPress={() => navigation.goBack()}
        >
          Continue
        </TLButton>
      )}
      {isApplePayPreferred && <LearnApplePayLink style={[atoms.tc, atoms.b]} />}
    </>
  );

  const form = (
    <NewPaymentMethod
      // After a refusal too: the keyboard would hide its text.
      isLoading={isPosting || submitted.cardNumber !== undefined}
      newCard={submitted}
      errorMessage={errorMessage}
      failureMessage={failureMessage}
      onContinue={add}
    />
  );

  // At normal text size the first tab doesn't scroll as a whole, because SavedMethods scrolls
  // inside its own box; an outer scroll would leave that box no height to shrink to. The form does
  // scroll, and goes to its end once there is a message, since the messages stand below the
  // fields. While a list is loading, the form's tab is covered only if a card is being posted too.
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer
        // A list on its way takes nothing away that is typed on the other tab.
        isLoading={isLoading && (isPosting || index === EXISTING)}
        scroll={index !== EXISTING || isTextLarge}
        scrollToEnd={Boolean(errorMessage ?? failureMessage)}
        style={[atoms.ph3, atoms.pt3]}
        header={
          <PaymentListHeader
            cards={cards}
            editMode={editMode}
            showEdit={index === EXISTING}
            toggleEditMode={() => setEditMode(!editMode)}
          />
        }
      >
        {offersBanks && cards.length === 0 && !isFetching && <NoCardsNotice isSmall />}
        <TabView
          navigationState={{ index, routes: tabs }}
          onIndexChange={changeTab}
          renderTabBar={(bar) => <TLTabSelector {...bar} tabs={tabs} textStyle={atoms.f6} />}
          renderScene={({ route }) => (
            <View style={[atoms.flx_i, atoms.pt3]}>{route.key === 'new' ? form : existing}</View>
          )}
        />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
