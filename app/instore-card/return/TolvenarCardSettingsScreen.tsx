/*
 * Draws the card's profile page as rows that depend on what the store knows: one that starts a
 * return, or one that leads to setting up a card. An effect asks for the card and the orders while
 * they are missing, and the answers come back through the selectors and redraw the rows.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showPurchaseReturnModal } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { PaymentMethodsIcon } from '../../icons/drawn/PaymentMethodsIcon';
import { ReturnsIcon } from '../../icons/drawn/ReturnsIcon';
import { listOrders } from '../../orders/store/actions';
import { getHasOrders } from '../../orders/store/selectors';
import { PlainProfileRow } from '../../profile/PlainProfileRow';
import { Separator } from '../../profile/Separator';
import { getIsOffline } from '../../services/device/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { GET_TOLVENAR_CARD_REQUEST, getTolvenarCard } from '../store/actions';
import { getHasTolvenarCardToken, getIsTolvenarCardAddedToWallet } from '../store/selectors';

const texts = 'POS.card.tolvenarCard.settings';

/** The card's page in the profile. */
export function TolvenarCardSettingsScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // Follows the card request alone: while only the orders are being fetched the page shows no
  // spinner, and the return row appears once they are there.
  const isBusy = useIsLoading(GET_TOLVENAR_CARD_REQUEST);
  const hasOrders = useSelector(getHasOrders);
  const hasCard = useSelector(getHasTolvenarCardToken);
  const isInWallet = useSelector(getIsTolvenarCardAddedToWallet);
  const isOffline = useSelector(getIsOffline);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what could not be learnt in a dead spot is asked after it
  useEffect(() => {
    // The effect does not read isOffline. It is a dependency so that a change of connection
    // repeats the requests whose answers are still missing; with both answers in the store a rerun
    // sends nothing.
    if (!hasCard) dispatch(getTolvenarCard(false));
    if (!hasOrders) dispatch(listOrders(true));
  }, [isOffline, hasCard, hasOrders, dispatch]);

  // All three must hold. For a card that is not in a wallet this is false and so is !hasCard, so
  // neither row nor the first separator is drawn.
  const canReturn = hasCard && isInWallet && hasOrders;
  return (
    <TLLoadingContainer
      isLoading={isBusy}
      style={[atoms.pa0, atoms.bg_white]}
      header={<TLTitleText semibold I18nId={`${texts}.header`} style={atoms.pa4} />}
    >
      {canReturn && (
        <PlainProfileRow
          name={t(`${texts}.returnOrder`)}
          icon={<ReturnsIcon />}
          onPress={() => navigation.dispatch(showPurchaseReturnModal())}
        />
      )}
      {!hasCard && (
        <PlainProfileRow
          name={t(`${texts}.setupCard`)}
          icon={<PaymentMethodsIcon />}
          onPress={() => navigation.navigate('walletTab')}
        />
      )}
      {(canReturn || !hasCard) && <Separator />}
      <Separator />
    </TLLoadingContainer>
  );
}
