/*
 * Shows the first few activated offers, or a hint on how to earn some when there are none. Offers
 * and fetch state come from the store, and nothing is requested on mount; a request leaves from
 * here only when the error's button is pressed. The arrow logs its press and then goes through
 * `useMembersOnly`, which either opens the full list or invites the user to join.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import {
  LoyaltyActivatedOfferCard,
  LoyaltyActivatedOfferCardLoading,
} from '../offers/LoyaltyActivatedOfferCard';
import { getUserOffersCountText } from '../offerTexts';
import { useMembersOnly } from '../shared/useMembersOnly';
import * as actions from '../store/actions';
import {
  getActivatedOffers,
  getIsEnrolled,
  getLoyaltyV2FeaturedOffersEnabled,
  getOffers,
} from '../store/selectors';
import { ListSection } from './ListSection';

interface Props {
  title: string;
  screenContext: string;
  /**
   * Limits the cards, not the count in the subtitle: with 5 offers and the default of 3, cards 0
   * to 2 are drawn while the subtitle is made from 5.
   */
  maxOffersToShow?: number;
}

/** The offers that have been claimed. The carousel beside it asks for them. */
export function LoyaltyActiveOffersSection({ title, screenContext, maxOffersToShow = 3 }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isEnabled = useSelector(getLoyaltyV2FeaturedOffersEnabled);
  const isEnrolled = useSelector(getIsEnrolled);
  const offers = useSelector(getActivatedOffers);
  // `hasDoneFirstFetch` keeps the subtitle empty until a count is known, so that no zero appears
  // before the first answer.
  const { hasDoneFirstFetch, isFetching, errorMessage, availableOffersCurrentCycle } =
    useSelector(getOffers);
  const membersOnly = useMembersOnly(isEnrolled, 'Vimro Hub');
  // Goes into the press event and into each card, so that both report the same enrollment and
  // context.
  const view = { isEnrolled, screenContext };

  // Logged before the membership check, so presses by people who have not joined count too, with
  // `isEnrolled` false.
  function showAll() {
    ProductAnalytics.logEventWithProps('Loyalty - Active offers Show All button - Pressed', view);
    membersOnly('Active offers Show All button', () => navigation.navigate('loyaltyActiveOffers'));
  }

  // On the shop tab an empty section disappears once no fetch is running; elsewhere it stays and
  // shows the hint. This return must come after the hooks above, since React needs them called in
  // the same order on each render.
  if (!isEnabled || (screenContext === 'shopTab' && !offers.length && !isFetching)) return null;
  return (
    <ListSection
      title={title}
      subTitle={hasDoneFirstFetch ? getUserOffersCountText(offers.length) : ''}
      onShowAll={showAll}
      isBusy={isFetching}
      hasFailed={Boolean(errorMessage)}
      onRetry={() => dispatch(actions.getOffers(isEnabled))}
      style={(offers.length > 0 || isFetching) && atoms.mb3}
      placeholders={
        <View style={atoms.ph3}>
          {[1, 2, 3].map((key) => (
            <LoyaltyActivatedOfferCardLoading key={key} />
          ))}
        </View>
      }
    >
      <View style={atoms.ph3}>
        {offers.slice(0, maxOffersToShow).map((offer, position) => (
          <LoyaltyActivatedOfferCard
            {...view}
            key={offer.offerId}
            offer={offer}
            position={position}
            availableOffersCurrentCycle={availableOffersCurrentCycle}
          />
        ))}
        {!offers.length && <HowToEarn />}
      </View>
    </ListSection>
  );
}

/**
 * Stands in for the cards when the list is empty.
 */
function HowToEarn() {
  const navigation = useNavigation();
  // Goes straight to the orders without the membership check, so it works for people who have not
  // joined.
  function openOrders() {
    ProductAnalytics.logEvent('Loyalty - Active offers - Make Payments button - Pressed');
    navigation.navigate('orders');
  }
  return (
    <View style={[atoms.aifs, atoms.bg_gray96, atoms.br4, atoms.pa3]}>
      <TLText
        I18nId="loyaltyV2.activeOffersSection.emptyActiveOffersMessage"
        style={[atoms.f7, atoms.mb2]}
      />
      <TLButton
        small
        semiRounded
        I18nId="loyaltyV2.activeOffersSection.emptyActiveOffersButton"
        style={atoms.ph2}
        onPress={openOrders}
      />
    </View>
  );
}
