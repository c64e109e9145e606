/*
 * Stacks the payment dates, the payment card, the terms and the offer to set the card up on the
 * phone. Without a payment card, everything below the dates gives way to the notice that asks for
 * one. The caller supplies loading and error, and may slip in content above the terms and at the
 * end.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isIOS } from '../../base/platformHelpers';
import { getLacksCard } from '../../instore/getLacksCard';
import { InStorePromotion } from '../../instore/InStorePromotion';
import { PreApprovalCardInfo } from '../../instore/PreApprovalCardInfo';
import { atoms } from '../../ui/theme/theme';
import { setUpTolvenarCardOnPhone } from '../store/actions';
import { getIsTolvenarCardAddedToWallet } from '../store/selectors';
import { NoPaymentMethod } from './NoPaymentMethod';
import { PaymentDatesHeader, RepaymentDetails } from './paymentDates';
import { SetUpCardOnPhoneButton } from './SetUpCardOnPhoneButton';
import { TermsAndConditions } from './TermsAndConditions';

interface Props {
  loading: boolean;
  /**
   * Hides the terms and the set-up button; the dates, the payment card and atEnd stay.
   */
  hasError: boolean;
  /** Both show only for a consumer who has a payment card. */
  aboveTerms?: ReactNode;
  atEnd?: ReactNode;
}

/**
 * Also used by InStoreReadyToPayPanel for its scrolling content, so a change of radius shows there
 * too.
 */
export const roundedTop = { borderTopLeftRadius: 24, borderTopRightRadius: 24 };

/** When the instalments are due, what pays them, and on which terms. */
export function PaymentPanel({ loading, hasError, aboveTerms, atEnd }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const lacksCard = useSelector(getLacksCard);
  // False for a card that isn't in this phone's wallet. On iOS the set-up button then follows the
  // terms.
  const isInWallet = useSelector(getIsTolvenarCardAddedToWallet);
  // Both loading and an error hold the terms back, while the promotion waits for loading alone.
  const showsTerms = !loading && !hasError;

  return (
    <View style={[atoms.flx_grow, atoms.bg_white, atoms.pa3, roundedTop]}>
      <PaymentDatesHeader loading={loading} />
      <RepaymentDetails loading={loading} />
      {lacksCard ? (
        <NoPaymentMethod isLoading={loading} />
      ) : (
        <>
          <PreApprovalCardInfo
            navigation={navigation}
            paymentListRouteName="tolvenarCardPaymentList"
            loading={loading}
            isPosting={loading}
          />
          {!loading && <InStorePromotion style={[atoms.mt3, { zIndex: 0 }]} />}
          {aboveTerms}
          {showsTerms && <TermsAndConditions style={atoms.mv3} />}
          {showsTerms && isIOS && !isInWallet && (
            <SetUpCardOnPhoneButton
              style={atoms.mb2}
              onPress={() => dispatch(setUpTolvenarCardOnPhone())}
            />
          )}
          {atEnd}
        </>
      )}
    </View>
  );
}
