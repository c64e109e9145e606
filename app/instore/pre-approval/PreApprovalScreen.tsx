import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { useNavigation } from '../../base/navigation/useNavigation';
import { IdCheckFailed } from '../../id-check/IdCheckFailed';
import { refreshIdentityStatus } from '../../id-check/store/actions';
import {
  getAcceptedIdentityDocuments,
  getIsFetching,
  getIsIdFailed,
} from '../../id-check/store/selectors';
import {
  hideApplePayToolTip,
  triggerShowApplePayTooltip,
} from '../../payment-methods/apple-pay/store/actions';
import * as applePay from '../../payment-methods/apple-pay/store/selectors';
import {
  GET_PREFERRED_CARD_REQUEST,
  getPreferredCard,
  LIST_CARDS_REQUEST,
  listCards,
} from '../../payment-methods/store/actions';
import { getIsCvvEntryRequired } from '../../payment-methods/store/selectors';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { showHelpCenterIdCheck } from '../../services/helpdesk/actions';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLHelpButton } from '../../ui/iconButtons/TLHelpButton';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { ApplePayToolTip } from '../ApplePayToolTip';
import { InStorePromotion } from '../InStorePromotion';
import {
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  initiateGetPreApprovalSummaryFlow,
} from '../store/actions';
import {
  getCurrentPreApproval,
  getCurrentPreApprovalSummary,
  getIsPreApprovalActive,
} from '../store/selectors';
import { useLatestPreApproval } from '../useLatestPreApproval';
import { ApplePayConfirmation } from './ApplePayConfirmation';
import { PreApprovalCard } from './PreApprovalCard';
import { PreApprovalTerms } from './PreApprovalTerms';

const awaited = [
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  LIST_CARDS_REQUEST,
  GET_PREFERRED_CARD_REQUEST,
];

/** The tab "In-Store": how much may be spent in a shop, and the code to pay with. */
export function PreApprovalScreen() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const preApproval = useSelector(getCurrentPreApproval);
  const summary = useSelector(getCurrentPreApprovalSummary);
  const isPosting = useIsLoading(CREATE_PRE_APPROVAL_FLOW_REQUEST);
  const isCvvRequired = useSelector(getIsCvvEntryRequired);
  const isLoading = useIsLoading(awaited);
  const isIdFetching = useSelector(getIsFetching);
  const isIdFailed = useSelector(getIsIdFailed);
  const isBusy = (isPosting && !isCvvRequired) || isLoading || isIdFetching;

  useEffect(() => {
    dispatch(listCards());
    dispatch(getPreferredCard());
    dispatch(triggerShowApplePayTooltip());
  }, [dispatch]);

  useLatestPreApproval();
  useEffect(() => {
    if (!isFocused || preApproval || summary) return;
    // After a failed check the flow would only open it again, over the text that says so.
    dispatch(isIdFailed ? refreshIdentityStatus() : initiateGetPreApprovalSummaryFlow('BARCODE'));
  }, [dispatch, isFocused, isIdFailed, preApproval, summary]);

  if (isBusy) return <LoadingBody style={atoms.bg_white} />;
  if (isIdFailed) return <IdentityFailed />;
  return (
    <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
      <Layout isPosting={isPosting} />
    </SafeAreaView>
  );
}

function IdentityFailed() {
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  const acceptedDocuments = useSelector(getAcceptedIdentityDocuments);
  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <IdCheckFailed
        countryCode={countryCode}
        acceptedDocuments={acceptedDocuments}
        showHelp={() => dispatch(showHelpCenterIdCheck(countryCode))}
      />
    </View>
  );
}

function Layout({ isPosting }: { isPosting: boolean }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isActive = useSelector(getIsPreApprovalActive);
  const hasToolTip = useSelector(applePay.getShowApplePayToolTip);
  const isApplePayPossible = useSelector(applePay.getIsApplePayStandardPossible);
  const isApplePayUsable = useSelector(applePay.getIsApplePayStandardPossibleAndUsable);
  const isApplePayPreferred = useSelector(applePay.getIsApplePayStandardEnabledAndPreferred);

  function pressToolTip() {
    dispatch(hideApplePayToolTip());
    if (isApplePayUsable) navigation.navigate('preApprovalPaymentList');
    else if (isApplePayPossible) navigation.navigate('paymentList');
  }

  return (
    <>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mh3, atoms.mt3, atoms.mb2]}>
        <TLText
          semibold
          accessibilityRole="header"
          style={[atoms.f5, atoms.tracked]}
          I18nId="preApprovals.container.header"
        />
        <TLHelpButton
          type="outline"
          size={22}
          onPress={() => navigation.navigate('inStoreTutorialGlobalModal')}
        />
      </View>
      <InStorePromotion style={[atoms.mh3, atoms.mv1]} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <PreApprovalCard isPosting={isPosting} />
        {hasToolTip && <ApplePayToolTip style={[atoms.mh3, atoms.mt1]} onPress={pressToolTip} />}
        {isApplePayPreferred && !isActive && !isPosting && <ApplePayConfirmation />}
        <PreApprovalTerms />
      </ScrollView>
    </>
  );
}
