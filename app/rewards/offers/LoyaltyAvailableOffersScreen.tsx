/*
 * Shows the offers open for claiming in a grid of two columns, and records which of them the user
 * has seen. The seen ids and the scroll flag come from one hook, which is wired to the list
 * through listProps. They are handed to the cards and logged when the user goes back, so both
 * report the same view.
 */
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { longList } from '../../ui/lists/longList';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { OFFER_CARD_WIDTH } from '../layout';
import { pageEnd, RewardsPage } from '../shared/RewardsPage';
import { useSeenItems } from '../shared/useSeenItems';
import type { LoyaltyOffer } from '../store/records';
import {
  getIsEnrolled,
  getOffers,
  getOffersAvailable,
  getPointsPerOffer,
} from '../store/selectors';
import { LoyaltyOfferCard, LoyaltyOfferCardLoading } from './LoyaltyOfferCard';
import { useOffersScreen } from './useOffersScreen';

/**
 * Defined outside the component to stay the same function between renders. The list needs keys as
 * strings, hence the conversion.
 */
const idOf = ({ offerId }: LoyaltyOffer) => String(offerId);

export function LoyaltyAvailableOffersScreen() {
  const leave = useOffersScreen();
  const offers = useSelector(getOffersAvailable);
  const { isFetching, availableOffersCurrentCycle } = useSelector(getOffers);
  const isEnrolled = useSelector(getIsEnrolled);
  // At 0 the line about points per offer is hidden, as it would make no sense.
  const pointsPerOffer = useSelector(getPointsPerOffer);
  // The ids given to onDragged are logged straight away, apart from the summary sent on leaving.
  const { seen, hasScrolled, listProps } = useSeenItems(idOf, {
    onDragged: (viewedOffersIds) =>
      ProductAnalytics.logEventWithProps('Loyalty - Available offers screen - Scrolled', {
        isEnrolled,
        viewedOffersIds,
      }),
  });
  const view = { viewedOffersIds: seen, hasScrolled };

  // The summary is logged before leave() takes the user away from the screen.
  function goBack() {
    ProductAnalytics.logEventWithProps('Loyalty - Available offers - Offer - Viewed', view);
    leave();
  }

  return (
    <RewardsPage onBack={goBack}>
      <View style={[atoms.ph3, atoms.mb3]}>
        <TLText
          accessibilityRole="header"
          I18nId="loyaltyV2.offers.selectOffers.title"
          style={[atoms.f2, atoms.b]}
        />
        {pointsPerOffer > 0 && (
          <TLHtmlText html={t('loyaltyV2.offers.pointsPerOffer', { pointsPerOffer })} />
        )}
      </View>
      {isFetching ? (
        <View style={[atoms.flx_row, row]}>
          <LoyaltyOfferCardLoading width={OFFER_CARD_WIDTH()} />
          <LoyaltyOfferCardLoading width={OFFER_CARD_WIDTH()} />
        </View>
      ) : (
        <FlatList
          {...longList}
          {...listProps}
          testID="availableOffers"
          numColumns={2}
          columnWrapperStyle={row}
          contentContainerStyle={pageEnd}
          showsVerticalScrollIndicator={false}
          data={offers}
          keyExtractor={idOf}
          renderItem={({ item, index }) => (
            <LoyaltyOfferCard
              {...view}
              offer={item}
              position={index}
              screenContext="selectOffer"
              width={OFFER_CARD_WIDTH()}
              isEnrolled={isEnrolled}
              availableOffersCurrentCycle={availableOffersCurrentCycle}
            />
          )}
        />
      )}
    </RewardsPage>
  );
}

/**
 * Shared by the list and its placeholders. Cards take their width from OFFER_CARD_WIDTH: on a
 * screen of 400, with a side padding of 16 and a gap of 8, that is (400 - 32 - 8) / 2 = 180. A
 * single card in the last row stays at the left.
 */
const row = [atoms.jcsb, atoms.ph3, atoms.mb2];
