/*
 * Shows the amount to spend and a button that leads to the checkout, where the paying is done. The
 * black header is the first child of the scroll view and sticks to the top, while a tall white
 * block and a black one scroll beneath it. Nothing is activated here: the button just navigates.
 */
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { getCurrentPreApprovalSummary } from '../../instore/store/selectors';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLButton } from '../../ui/buttons/TLButton';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { AvailableToSpend } from './AvailableToSpend';
import { InStoreDottedLine } from './InStoreDottedLine';
import { LightStatusBar } from './LightStatusBar';
import { roundedTop } from './PaymentPanel';
import { useClearErrorWithFocus } from './useClearErrorWithFocus';
import { summaryFlows, useOffer } from './useOffer';
import { useViewedPreApproval } from './useViewedPreApproval';

/** The amount, and the way to the checkout. */
export function InStoreReadyToPayPanel() {
  const navigation = useNavigation();
  // True while the flows listed in summaryFlows run. The amount and the button show it, and
  // useOffer takes it as well.
  const loading = useIsLoading(summaryFlows);
  const summary = useSelector(getCurrentPreApprovalSummary);
  // Has no result to use; it is called for its effect on the error, tied to this screen's focus.
  useClearErrorWithFocus();
  // useOffer must run first, as its result is the first argument. The id is undefined as long as
  // there is no summary.
  useViewedPreApproval(useOffer(loading), summary?.id);

  return (
    <View style={[atoms.flx_i, atoms.bg_black]}>
      <LightStatusBar />
      <ScrollView
        stickyHeaderIndices={[0]}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={roundedTop}
      >
        <SafeAreaView edges={['top']} style={atoms.bg_black}>
          <View style={atoms.pa3}>
            <AvailableToSpend loading={loading} />
            <InStoreDottedLine style={atoms.mt3} />
            <TLButton
              semiRounded
              I18nId="POS.card.inStore.shop.readyToPayBtn"
              loading={loading}
              style={atoms.mt3}
              onPress={() => navigation.navigate('tolvenarCardInStoreCheckout')}
            />
          </View>
        </SafeAreaView>
        <View style={[atoms.bg_white, rounded(atomSizes.f3), { height: 2000 }]} />
        <View style={[atoms.bg_black, { height: 500 }]} />
      </ScrollView>
    </View>
  );
}
