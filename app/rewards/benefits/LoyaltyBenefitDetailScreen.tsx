/*
 * Shows one benefit in full: its title, its HTML paragraphs, the enrollment switch where the
 * benefit calls for it, and a button for its link. Everything about the benefit comes from the
 * route parameters, and only the switch reads the store. The button stays below the scrolling
 * part, so it is in view however long the text is.
 */
import { ScrollView } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { RewardsPage } from '../shared/RewardsPage';
import type { TierBenefit } from '../store/records';
import { LoyaltyNPUFSwitcher } from './LoyaltyNPUFSwitcher';

/**
 * Merges this screen's parameters into the global route table, which is what lets ScreenProps
 * check them by route name.
 */
declare global {
  interface RouteParameters {
    /**
     * The whole benefit travels with the navigation, not an id, so no lookup is needed here.
     */
    loyaltyBenefitDetail: { benefit: TierBenefit; currentTierId?: string };
  }
}

export function LoyaltyBenefitDetailScreen({
  navigation,
  benefit: { title, contents, npufBenefit, actionTitle, actionLink },
  currentTierId,
}: ScreenProps<'loyaltyBenefitDetail'>) {
  // Reached only from the button, which is rendered only when there is an actionLink.
  function act() {
    ProductAnalytics.logEventWithProps('Loyalty - Benefit Action - Pressed', {
      currentTierId,
      title,
      url: actionLink,
      screenContext: 'leafPage',
    });
    openLinkingURL({ url: actionLink });
  }

  return (
    <RewardsPage keepsClearOfBottom onBack={navigation.goBack}>
      <ScrollView contentContainerStyle={[atoms.ph3, atoms.pb3]}>
        <TLText accessibilityRole="header" style={[atoms.f1, atoms.b]}>
          {title}
        </TLText>
        {contents?.map((html, place) => (
          <TLHtmlText
            // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph is its place
            key={place}
            html={html}
            fontSize={atomSizes.f4}
            lineHeight={atoms.lh_f4}
            containerStyle={atoms.mt3}
          />
        ))}
        {npufBenefit && <LoyaltyNPUFSwitcher />}
      </ScrollView>
      {actionLink ? (
        <TLButton semiRounded style={atoms.ma3} onPress={act}>
          {actionTitle}
        </TLButton>
      ) : null}
    </RewardsPage>
  );
}
