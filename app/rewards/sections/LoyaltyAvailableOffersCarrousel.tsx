/*
 * Requests the offers and shows those available in a horizontal list. On mount, and whenever the
 * flag or the context changes, an effect dispatches the request; the selectors then bring the
 * result back. `useSeenItems` watches which cards come into view, and what it gathers goes into
 * the view events, the arrow's event and the cards. The active offers section reads the same store
 * record, so its busy and error states follow this request.
 */
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { OFFER_CARD_CARROUSEL_WIDTH } from '../layout';
import { LoyaltyOfferCard, LoyaltyOfferCardLoading } from '../offers/LoyaltyOfferCard';
import { useMembersOnly } from '../shared/useMembersOnly';
import { useSeenItems } from '../shared/useSeenItems';
import * as actions from '../store/actions';
import type { LoyaltyOffer } from '../store/records';
import {
  getIsEnrolled,
  getLoyaltyV2FeaturedOffersEnabled,
  getOffers,
  getOffersAvailable,
} from '../store/selectors';
import { carousel, ListSection, placeholderRow } from './ListSection';

interface Props {
  title: string;
  subTitle?: string;
  screenContext: string;
}

/**
 * Serves both as the list key and as the name under which an offer counts as seen. Both need
 * strings, so an id of 42 becomes "42".
 */
const idOf = ({ offerId }: LoyaltyOffer) => String(offerId);

export function LoyaltyAvailableOffersCarrousel({ title, subTitle = '', screenContext }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isEnabled = useSelector(getLoyaltyV2FeaturedOffersEnabled);
  const isEnrolled = useSelector(getIsEnrolled);
  const offers = useSelector(getOffersAvailable);
  const { isFetching, errorMessage, availableOffersCurrentCycle } = useSelector(getOffers);
  const membersOnly = useMembersOnly(isEnrolled, screenContext);

  // The first call fixes `hasScrolled`, the second receives the ids. If "7" and "8" come into view
  // first, the event carries those two with `hasScrolled` false; the event at the end of a drag
  // carries all ids seen so far with true.
  const logView = (hasScrolled: boolean) => (viewedOffersIds: string[]) =>
    ProductAnalytics.logEventWithProps('Loyalty - Available offers Carrousel - Viewed', {
      isEnrolled,
      screenContext,
      viewedOffersIds,
      hasScrolled,
    });
  // `useSeenItems` keeps the `onFirstSeen` of the first render, so that event reports the
  // enrollment and context of that moment.
  const { seen, hasScrolled, listProps } = useSeenItems(idOf, {
    onFirstSeen: logView(false),
    onDragged: logView(true),
  });
  // Cards get the seen ids too, so their props change whenever another offer comes into view.
  const view = { isEnrolled, screenContext, viewedOffersIds: seen, hasScrolled };

  // With the flag off, `getOffers` builds an action without a type, so the effect can dispatch
  // without checking the flag itself.
  useEffect(() => {
    dispatch(actions.getOffers(isEnabled, screenContext));
  }, [dispatch, isEnabled, screenContext]);

  // The event goes out before the membership check and tells how much of the list had been seen by
  // then.
  function showAll() {
    ProductAnalytics.logEventWithProps(
      'Loyalty - Available offers Show All button - Pressed',
      view,
    );
    membersOnly('Available offers Show All button', () =>
      navigation.navigate('loyaltyAvailableOffers'),
    );
  }

  // Nothing is drawn for an empty list unless a fetch is running, so an error shows only while
  // offers are held. The effect above still runs when this returns null, which is how the first
  // request gets out.
  if (!isEnabled || (!offers.length && !isFetching)) return null;
  return (
    <ListSection
      title={title}
      subTitle={subTitle}
      onShowAll={showAll}
      isBusy={isFetching}
      hasFailed={Boolean(errorMessage)}
      onRetry={() => dispatch(actions.getOffers(isEnabled))}
      placeholders={
        <View style={placeholderRow}>
          {[1, 2, 3].map((key) => (
            <LoyaltyOfferCardLoading key={key} width={OFFER_CARD_CARROUSEL_WIDTH} />
          ))}
        </View>
      }
    >
      <FlatList
        {...carousel}
        {...listProps}
        testID="featuredOffers"
        data={offers}
        keyExtractor={idOf}
        renderItem={({ item, index }) => (
          <LoyaltyOfferCard
            {...view}
            offer={item}
            position={index}
            width={OFFER_CARD_CARROUSEL_WIDTH}
            availableOffersCurrentCycle={availableOffersCurrentCycle}
          />
        )}
      />
    </ListSection>
  );
}
