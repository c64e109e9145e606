/*
 * Draws the rewards hub: a sticky header with offer, gift card and benefit sections below it, plus
 * parts that depend on the member's status. The status is requested on mount and comes back
 * through the selectors, so the screen keeps no state of its own. Two more effects navigate away:
 * out of a disabled hub, or on to a tutorial that is due.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { LoyaltyTierBenefitsSection } from '../benefits/LoyaltyTierBenefitsSection';
import { getNumberOfOffersToActivate } from '../offerTexts';
import { LoyaltyActiveOffersSection } from '../sections/LoyaltyActiveOffersSection';
import { LoyaltyAvailableOffersCarrousel } from '../sections/LoyaltyAvailableOffersCarrousel';
import { LoyaltyBonusPointsSection } from '../sections/LoyaltyBonusPointsSection';
import { LoyaltyFixedOptInSection } from '../sections/LoyaltyFixedOptInSection';
import { LoyaltyGiftCardSection } from '../sections/LoyaltyGiftCardSection';
import * as actions from '../store/actions';
import {
  getIsLoyaltyEnabled,
  getLoyaltyStatus,
  getLoyaltyV2BonusPointsEnabled,
  getOffers,
  getShowHubTutorial,
} from '../store/selectors';
import { HubHeader } from './HubHeader';

/** The hub: a tab of its own, or a screen of the profile's. */
export function LoyaltyScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isEnabled = useSelector(getIsLoyaltyEnabled);
  const isTutorialDue = useSelector(getShowHubTutorial);
  const { isEnrolled, isFetching, isLocked } = useSelector(getLoyaltyStatus);
  const { availableOffersCurrentCycle: claimsLeft } = useSelector(getOffers);
  // The hook stands left of && so that it runs on every render; behind !isLocked it would be
  // skipped for a locked member and break the order of hooks.
  const hasBonus = useSelector(getLoyaltyV2BonusPointsEnabled) && !isLocked;
  const ground = hasBonus ? atoms.bg_black : atoms.bg_white;

  useEffect(() => {
    dispatch(actions.getLoyaltyStatus());
  }, [dispatch]);

  // isFocused dates from the render, while navigation.isFocused() asks again after goBack, so
  // 'stores' opens only if this screen is still in front. As a dependency, isFocused also runs the
  // check again when the hub gains focus.
  useEffect(() => {
    if (isEnabled) return;
    navigation.goBack();
    // From a tab there is no way back.
    if (isFocused && navigation.isFocused()) navigation.navigate('stores');
  }, [navigation, isEnabled, isFocused]);

  useEffect(() => {
    if (isEnabled && isTutorialDue) navigation.navigate('loyaltyHubTutorialScreen');
  }, [navigation, isEnabled, isTutorialDue]);

  // stickyHeaderIndices counts children, so HubHeader must stay first in the scroll view. The
  // opt-in section waits for the fetch to end, so that a member whose status is still loading is
  // not asked to join; the spacer does not wait. With claimsLeft at 2 the carousel's subtitle
  // tells that number, at 0 it is the general text.
  return (
    <View style={[atoms.flx_i, ground]}>
      <View style={[atoms.bg_primary, { height: device.insets.top }]} />
      <ScrollView
        testID="rewardsHub"
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[0]}
        contentContainerStyle={atoms.flx_grow}
      >
        <HubHeader />
        <View style={overHeader}>
          <View style={[content, !hasBonus && atoms.br__top]}>
            <LoyaltyAvailableOffersCarrousel
              title={t('loyaltyV2.featuredOffers.title')}
              subTitle={
                claimsLeft > 0
                  ? getNumberOfOffersToActivate(claimsLeft)
                  : t('loyaltyV2.featuredOffers.subTitle')
              }
              screenContext="hub"
            />
            <LoyaltyActiveOffersSection
              title={t('loyaltyV2.activeOffersSection.title')}
              screenContext="hub"
            />
            <LoyaltyGiftCardSection screenContext="Vimro Hub" />
            <LoyaltyTierBenefitsSection subTitle={t('loyaltyV2.benefits.subTitle')} />
          </View>
          {hasBonus && <LoyaltyBonusPointsSection />}
          {!isEnrolled && <View style={[ground, { height: 130 }]} />}
        </View>
      </ScrollView>
      {!isEnrolled && !isFetching && <LoyaltyFixedOptInSection />}
    </View>
  );
}

// A scroll view lifts its sticky header to 10.
const overHeader = [atoms.flx_grow, { zIndex: 11, marginTop: -atomSizes.br4 }];
/**
 * Later siblings are drawn over earlier ones, so zIndex keeps this card above the bonus section
 * and the spacer wherever they meet.
 */
const content = [
  atoms.flx_grow,
  atoms.bg_white,
  atoms.br4,
  { zIndex: 1, paddingTop: 1.5 * atomSizes.pt3 },
];
