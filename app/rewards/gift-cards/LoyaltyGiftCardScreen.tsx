/*
 * Shows the gift cards in two columns, with a search that filters the loaded list on the device.
 * Cards, access and retry come from useGiftCards, while the search term is local. useSeenItems
 * follows which names have been on view, and two events report them: one on dragging and one when
 * the user goes back. If the cards have not been requested yet, opening the screen requests them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { longList } from '../../ui/lists/longList';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { LoyaltyDefaultError } from '../shared/LoyaltyDefaultError';
import { RewardsPage } from '../shared/RewardsPage';
import { useSeenItems } from '../shared/useSeenItems';
import type { LoyaltyGiftCardItem } from '../store/records';
import { getLoyaltyV2GiftsCardsEnabled } from '../store/selectors';
import { GiftCardSearch } from './GiftCardSearch';
import { GIFT_CARD_WIDTH_SCREEN, LoyaltyGiftCard, LoyaltyGiftCardLoading } from './LoyaltyGiftCard';
import { useGiftCards } from './useGiftCards';

/**
 * Serves both the search and the viewed-names events, so it stays outside the component and keeps
 * one identity across renders.
 */
const nameOf = ({ merchantName }: LoyaltyGiftCardItem) => merchantName;

export function LoyaltyGiftCardScreen({ navigation }: ScreenProps) {
  const isEnabled = useSelector(getLoyaltyV2GiftsCardsEnabled);
  const { giftCards, isBusy, hasFailed, access, retry } = useGiftCards();
  const [searchTerm, setSearchTerm] = useState('');
  const { seen, hasScrolled, listProps } = useSeenItems(nameOf, {
    onDragged: (viewedGiftCardsNames) =>
      ProductAnalytics.logEventWithProps('Loyalty - Gift cards screen - Scrolled', {
        isEnrolled: access.isEnrolled,
        viewedGiftCardsNames,
      }),
  });
  // Matches any part of the name regardless of case: BOOK finds Notebooks. The term is not
  // trimmed, so a trailing space counts.
  const found = giftCards.filter((card) =>
    nameOf(card).toLowerCase().includes(searchTerm.toLowerCase()),
  );

  // Also closes the screen if the flag is turned off while it is open. This way out skips the
  // event in goBack.
  useEffect(() => {
    if (!isEnabled) navigation.goBack();
  }, [navigation, isEnabled]);

  /** A link may lead here before any section has asked for them. */
  const askForMissing = useEffectEvent(() => {
    // A request under way is not doubled, and a failed one is left to the error's button. Since
    // nothing has failed at this point, retry asks for the cards alone and not for the status.
    if (isEnabled && !giftCards.length && !isBusy && !hasFailed) retry();
  });
  // Runs on mount only. The effect event reads the current values without being a dependency, so
  // an empty result later does not start another request.
  useEffect(() => askForMissing(), []);

  // Logged on leaving, not on arrival, because only then are the seen names and hasScrolled
  // complete.
  function goBack() {
    ProductAnalytics.logEventWithProps('Loyalty - Gift cards screen - Viewed', {
      viewedGiftCardsNames: seen,
      hasScrolled,
    });
    navigation.goBack();
  }

  // Failure comes before loading, and loading before the list. The list's own props follow the two
  // spreads, so they win over a shared setting of the same name, and listProps wins over longList.
  return (
    <RewardsPage onBack={goBack}>
      <View style={atoms.ph3}>
        <TLText
          accessibilityRole="header"
          I18nId="loyaltyV2.giftCards.screenTitle"
          style={[atoms.f2, atoms.b]}
        />
        <TLText
          I18nId="loyaltyV2.giftCards.screenSubTitle"
          maxFontSizeMultiplier={1.3} // the search below stays above the keyboard
          style={[atoms.f5, atoms.mb3]}
        />
        <GiftCardSearch searchTerm={searchTerm} onChange={setSearchTerm} />
      </View>
      {hasFailed ? (
        <View style={atoms.pa3}>
          <LoyaltyDefaultError onPress={retry} />
        </View>
      ) : isBusy ? (
        <Placeholders />
      ) : (
        <FlatList
          {...longList}
          {...listProps}
          testID="giftCards"
          numColumns={2}
          columnWrapperStyle={row}
          contentContainerStyle={{ paddingBottom: 300 }}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          data={found}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <LoyaltyGiftCard
              {...access}
              giftCard={item}
              width={GIFT_CARD_WIDTH_SCREEN}
              screenContext="Gift Card Screen"
            />
          )}
          ListEmptyComponent={
            <TLText I18nId="loyaltyV2.giftCards.search.noResults" style={[atoms.f5, atoms.pa3]}>
              <TLText style={[atoms.f5, atoms.b]}>{searchTerm}</TLText>
            </TLText>
          }
        />
      )}
    </RewardsPage>
  );
}

/**
 * Five rows of two, cut off at the bottom edge, so the number of rows need not match the screen's
 * height.
 */
const Placeholders = () => (
  <View style={[atoms.flx_i, atoms.of_hidden]}>
    {[1, 2, 3, 4, 5].map((key) => (
      <View key={key} style={[atoms.flx_row, row]}>
        <LoyaltyGiftCardLoading width={GIFT_CARD_WIDTH_SCREEN} />
        <LoyaltyGiftCardLoading width={GIFT_CARD_WIDTH_SCREEN} />
      </View>
    ))}
  </View>
);

/**
 * Used by the list's columns and by the placeholders, which keeps both on the same grid.
 */
const row = [atoms.jcsb, atoms.ph3, atoms.mt3];
