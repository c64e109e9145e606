/*
 * Requests the gift cards and shows them in a horizontal list. The effect dispatches the request,
 * while `useGiftCards` supplies the cards, their fetch state, the retry and the access details
 * that go into each card. Views and the arrow's press are logged through one helper, so they share
 * enrollment and context. The loyalty status is read just for choosing the subtitle.
 */
import { useEffect } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { LoyaltyGiftCard, LoyaltyGiftCardLoading } from '../gift-cards/LoyaltyGiftCard';
import { useGiftCards } from '../gift-cards/useGiftCards';
import { useMembersOnly } from '../shared/useMembersOnly';
import { useSeenItems } from '../shared/useSeenItems';
import { getGiftCards } from '../store/actions';
import type { LoyaltyGiftCardItem, Membership } from '../store/records';
import { getLoyaltyStatus, getLoyaltyV2GiftsCardsEnabled } from '../store/selectors';
import { carousel, ListSection, placeholderRow } from './ListSection';

interface Props {
  screenContext: string;
  /**
   * Passes an empty subtitle, for which the header draws no line at all.
   */
  hideSubTitle?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function LoyaltyGiftCardSection({ screenContext, hideSubTitle, containerStyle }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isEnabled = useSelector(getLoyaltyV2GiftsCardsEnabled);
  const status = useSelector(getLoyaltyStatus);
  const { giftCards, isBusy, hasFailed, access, retry } = useGiftCards();
  const membersOnly = useMembersOnly(access.isEnrolled, screenContext);

  // The given properties are spread last, so one named `isEnrolled` or `screenContext` would
  // replace the common value.
  const log = (event: string, properties: object) =>
    ProductAnalytics.logEventWithProps(event, {
      isEnrolled: access.isEnrolled,
      screenContext,
      ...properties,
    });
  // Seen cards go by merchant while the list keys go by `id`: two cards of one merchant are drawn
  // separately but reported as one name.
  const { seen, hasScrolled, listProps } = useSeenItems(
    ({ merchantName }: LoyaltyGiftCardItem) => merchantName,
    {
      // The two view events name their list differently, `newViewedItems` here and
      // `viewedGiftCardsNames` after a drag. Whoever reads the events has to know both.
      onFirstSeen: (newViewedItems) => log(VIEWED, { newViewedItems, hasScrolled: false }),
      onDragged: (viewedGiftCardsNames) => log(VIEWED, { viewedGiftCardsNames, hasScrolled: true }),
    },
  );

  // Runs again when the flag changes; while it is off, the action has no type.
  useEffect(() => {
    dispatch(getGiftCards(isEnabled));
  }, [dispatch, isEnabled]);

  // Logged ahead of the membership check, so presses that end in the invitation are included.
  function showAll() {
    log('Loyalty - Open Gift Card Screen - Pressed', { viewedGiftCardsNames: seen, hasScrolled });
    membersOnly('Open Gift Card Screen', () => navigation.navigate('loyaltyGiftCards'));
  }

  // Without cards nothing is drawn, even during a fetch or after a failure. Placeholders and error
  // therefore show only while cards are already held.
  if (!isEnabled || !giftCards.length) return null;
  return (
    <ListSection
      title={t('loyaltyV2.giftCards.sectionTitle')}
      subTitle={hideSubTitle ? '' : subTitleFor(status)}
      onShowAll={showAll}
      isBusy={isBusy}
      hasFailed={hasFailed}
      onRetry={retry}
      style={containerStyle}
      placeholders={
        <View style={placeholderRow}>
          {[1, 2, 3].map((key) => (
            <LoyaltyGiftCardLoading key={key} />
          ))}
        </View>
      }
    >
      <FlatList
        {...carousel}
        {...listProps}
        testID="giftCardCarousel"
        data={giftCards}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <LoyaltyGiftCard {...access} giftCard={item} screenContext={screenContext} />
        )}
      />
    </ListSection>
  );
}

const VIEWED = 'Loyalty - Gift Cards Carrousel - Viewed';

/**
 * Eligibility and the lock come before enrollment: a locked member reads the "not eligible" text,
 * and someone eligible and unlocked who has not joined reads the "not enrolled" one.
 */
function subTitleFor({ eligibleForGiftCard, isLocked, isEnrolled }: Membership) {
  if (!eligibleForGiftCard || isLocked) return t('loyaltyV2.giftCards.sectionSubTitleNotEligible');
  return isEnrolled
    ? t('loyaltyV2.giftCards.sectionSubTitle')
    : t('loyaltyV2.giftCards.sectionSubTitleNotEnrolled');
}
