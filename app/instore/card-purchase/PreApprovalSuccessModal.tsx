/*
 * Shows an approved order: amount and merchant on top, then a promo banner if there is a discount,
 * the payment dates and the legal terms. The purchase data comes from the route's `order`, and the
 * code allows for that being missing. The launch notification is cleared when the screen unmounts
 * and also by the close button. `Terms` chooses its wording by country and by whether the order
 * has an agreement to open.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { clearLaunchNotification } from '../../base/launch/actions';
import type { ScreenProps } from '../../base/navigation/table';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isLargePhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { inOneLine } from '../../platform/inOneLine';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { useCardAmplitudeEvent } from '../../services/analytics/useCardAmplitudeEvent';
import { formatMoney } from '../../ui/format/money';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLPaymentDateListVertical } from '../../ui/payments/TLPaymentDateListVertical';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { InStorePromoBanner } from '../InStorePromoBanner';
import type { InStoreOrder } from '../store/records';

declare global {
  interface RouteParameters {
    tolvenarCardPreApprovalSuccessModal: { order?: InStoreOrder };
  }
}

const TEXTS = 'POS.card.tolvenarCard.preApprovalSuccess';

/** A purchase with the in-store card was approved. */
export function PreApprovalSuccessModal({
  navigation,
}: ScreenProps<'tolvenarCardPreApprovalSuccessModal'>) {
  const dispatch = useDispatch();
  // An empty object stands in for a missing order, so the reads below give undefined instead of
  // throwing.
  const order = navigation.state.params?.order ?? {};
  // Anything but an array counts as no schedules, because `map` is called on it below.
  const schedules = Array.isArray(order.paymentSchedules) ? order.paymentSchedules : [];
  const discount = order.orderSummary?.totalPromoDiscountAmount;

  // The message that opened it would come again after the next sign-in, also after a swipe or the back key.
  useEffect(() => () => void dispatch(clearLaunchNotification()), [dispatch]);

  // Clears first, then leaves for the wallet. If that unmounts this screen, the effect's cleanup
  // dispatches the same action a second time, so clearing has to stand being repeated.
  function close() {
    dispatch(clearLaunchNotification());
    navigation.navigate('walletTab');
  }

  // The banner needs an amount above zero: '5.00' becomes 5 and shows it, while '0.00' becomes 0
  // and a missing discount NaN, which both fail the comparison. Comparing also yields a boolean; a
  // bare 0 would be rendered, and React Native can't show a number outside a text element. Dates
  // and amounts are two lists matched by position, so both must be mapped from the same
  // `schedules` in the same order.
  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <View
        style={[
          atoms.bg_primary,
          atoms.ph3,
          isLargePhone ? atoms.pb5 : atoms.pb4,
          { paddingTop: device.insets.top + 8 },
        ]}
      >
        <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, isLargePhone ? atoms.mb4 : atoms.mb3]}>
          <TLText
            semibold
            accessibilityRole="header"
            style={[atoms.flx_i, atoms.f4]}
            I18nId={`${TEXTS}.header`}
          />
          <TLCloseButton
            relative
            accessibilityLabel="Close Button"
            color={palette.black}
            onPress={close}
          />
        </View>
        <TLText {...inOneLine} style={[atoms.b, atoms.tc, { fontSize: 56, lineHeight: 64 }]}>
          {formatMoney(order.orderAmount)}
        </TLText>
        <TLText
          style={[atoms.f4, atoms.tc]}
          I18nId={`${TEXTS}.desc`}
          interpolationValues={{ merchantName: order.merchantName }}
        />
      </View>
      <ScrollView contentContainerStyle={[atoms.pa3, atoms.pb5]}>
        <TLText style={[atoms.f5, atoms.b, atoms.mb3]} I18nId={`${TEXTS}.paymentSchedule`} />
        {Number(discount?.amount) > 0 && (
          <>
            <TLDottedLine />
            <InStorePromoBanner
              banner={t(`${TEXTS}.promo`, { promo: formatMoney(discount, true) })}
              containerStyle={[atoms.mv3, rounded(12), { height: 40 }]}
            />
          </>
        )}
        <TLPaymentDateListVertical
          paymentDates={schedules.map(({ dueDate }) => dueDate)}
          paymentAmounts={schedules.map(({ paymentAmount }) => paymentAmount)}
        />
        <Terms agreementUrl={order.purchasePaymentAgreementDocumentUrl} />
      </ScrollView>
    </View>
  );
}

/**
 * Ends the screen with one of three texts: for Australia a link to the general terms, elsewhere a
 * link to the order's agreement, and without an agreement address a text that has no link. The
 * country is tested first, so for Australia `agreementUrl` plays no part.
 */
function Terms({ agreementUrl }: { agreementUrl?: string }) {
  const navigation = useNavigation();
  const log = useCardAmplitudeEvent();
  const isAustralia = useSelector(getCountryCode) === 'AU';
  // Builds the translation key per country: for AU, `termsStart` gives
  // `POS.card.tolvenarCard.preApprovalSuccess.auPaymentTerms.termsStart`. Every other country,
  // also an unknown one, gets the `us` texts.
  const key = (name: string) => `${TEXTS}.${isAustralia ? 'au' : 'us'}PaymentTerms.${name}`;

  // Used only in the branch that has checked `agreementUrl`, so the route it opens gets a
  // non-empty address.
  function openAgreement() {
    log({ name: 'Viewed PPA', properties: { category: 'Instore' } });
    navigation.navigate('tolvenarCardPPAContainer', { renderedUrl: agreementUrl });
  }

  return (
    <TLText style={[smallPrint, atoms.mt3]} I18nId={key('termsStart')}>
      {isAustralia ? (
        <>
          <TLText
            accessibilityRole="link"
            style={link}
            I18nId={key('termsWebView')}
            onPress={() => navigation.navigate('termsWebView')}
          />
          {t(key('termsEnd'))}
        </>
      ) : agreementUrl ? (
        <>
          {t(key('termsPart1'))}
          <TLText
            accessibilityRole="link"
            accessibilityLabel="handlePurchase"
            style={link}
            I18nId={key('termsPart2')}
            onPress={openAgreement}
          />
          {t(key('termsEnd'))}
        </>
      ) : (
        t(key('checkEmail'))
      )}
    </TLText>
  );
}

const smallPrint = [atoms.f7, atoms.gray40];
/**
 * Includes `smallPrint`, which must therefore be declared above it.
 */
const link = [smallPrint, atoms.underline];
