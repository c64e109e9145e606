/*
 * Lists a member's claimed offers, then the past ones, and closes with terms for British users.
 * The claimed part has a loading, an empty and a filled state, while past offers are drawn from
 * the store regardless of a fetch. Each part selects its own data, so the screen itself handles
 * little more than the loading flag, the country and the way out.
 */
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { useLineLimit } from '../../ui/text/useLineLimit';
import { atoms } from '../../ui/theme/theme';
import { pageEnd, RewardsPage } from '../shared/RewardsPage';
import type { LoyaltyOffer } from '../store/records';
import {
  getActivatedOffers,
  getExpiredOffers,
  getIsEnrolled,
  getOffers,
  getRedeemedOffers,
} from '../store/selectors';
import {
  LoyaltyActivatedOfferCard,
  LoyaltyActivatedOfferCardLoading,
} from './LoyaltyActivatedOfferCard';
import { useOffersScreen } from './useOffersScreen';

const texts = 'loyaltyV2.activeOffersScreen';

export function LoyaltyActiveOffersScreen() {
  // The hook supplies the function for going back, which the page calls in place of plain
  // navigation.
  const leave = useOffersScreen();
  // This flag swaps only the claimed offers for placeholders. ClaimedOffers is not mounted
  // meanwhile, so its message about an empty list cannot flash up during loading.
  const { isFetching } = useSelector(getOffers);
  const isBritish = useSelector(getCountryCode) === 'GB';
  return (
    <RewardsPage onBack={leave}>
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph3, pageEnd]}>
        <TLText
          accessibilityRole="header"
          I18nId={`${texts}.activeTitle`}
          style={[atoms.f2, atoms.b]}
        />
        {isFetching ? (
          <View style={atoms.mt3}>
            {[1, 2, 3].map((key) => (
              <LoyaltyActivatedOfferCardLoading key={key} />
            ))}
          </View>
        ) : (
          <ClaimedOffers />
        )}
        <PastOffers />
        {isBritish && <Terms />}
      </ScrollView>
    </RewardsPage>
  );
}

/**
 * The total comes as ready HTML and is left out when empty. The screenContext passed to the cards
 * travels on to the offer's sheet, which picks the place to return to by it.
 */
function ClaimedOffers() {
  const offers = useSelector(getActivatedOffers);
  const isEnrolled = useSelector(getIsEnrolled);
  const { totalDiscountFromAllOffersHtml: total, availableOffersCurrentCycle } =
    useSelector(getOffers);
  if (!offers.length) {
    return (
      <TLText
        I18nId={`${texts}.emptyActiveOffersMessage`}
        style={[atoms.f3, atoms.gray50, atoms.mv3]}
      />
    );
  }
  return (
    <>
      {total ? <TLHtmlText html={total} /> : null}
      <View style={atoms.mt3}>
        {offers.map((offer, position) => (
          <LoyaltyActivatedOfferCard
            key={offer.offerId}
            offer={offer}
            position={position}
            screenContext="activeOffers"
            isEnrolled={isEnrolled}
            availableOffersCurrentCycle={availableOffersCurrentCycle}
          />
        ))}
      </View>
    </>
  );
}

function PastOffers() {
  // Redeemed offers come before expired ones, with no sorting by date across the two. Rows are
  // keyed by offerId, so an offer must not be in both lists at once.
  const offers = [...useSelector(getRedeemedOffers), ...useSelector(getExpiredOffers)];
  const lines = useLineLimit(2);
  // Returns nothing, heading included, when there is no past offer. The line limit hook has to
  // stay above this return to run on every render.
  if (!offers.length) return null;
  return (
    <>
      <TLText
        accessibilityRole="header"
        I18nId={`${texts}.pastOffersTitle`}
        style={[atoms.f3, atoms.b, atoms.mt3]}
      />
      {offers.map((offer) => (
        <View key={offer.offerId} style={[atoms.pv3, atoms.bb, atoms.b__gray90]}>
          <TLText numberOfLines={1} style={[atoms.f6, atoms.b]}>
            {offer.merchantName}
          </TLText>
          <View style={[atoms.flx_row, atoms.aic]}>
            <TLText numberOfLines={lines} style={[atoms.flx_i, atoms.f6, atoms.mr3]}>
              {offer.description}
            </TLText>
            <TLText style={[atoms.f7, atoms.gray40]}>{endOf(offer)}</TLText>
          </View>
        </View>
      ))}
    </>
  );
}

/**
 * Any status other than REDEEMED reads as expired and takes the expirationDate. A redeemed offer
 * shows the day of its use instead, for example "Mar 09" after the word for redeemed.
 */
const endOf = ({ status, redemptionDate, expirationDate }: LoyaltyOffer) =>
  status === 'REDEEMED'
    ? `${t(`${texts}.redeemed`)} ${dateUtils.formatAs(redemptionDate, 'MMM DD')}`
    : `${t(`${texts}.expired`)} ${dateUtils.formatAs(expirationDate, 'MMM DD')}`;

/**
 * The link sits inside the text so that it flows with the sentence, between the two halves of the
 * copy. The automatic top margin pushes the terms to the bottom of a page too short to scroll,
 * which works because the content container may grow.
 */
function Terms() {
  const navigation = useNavigation();
  const small = [atoms.f7, atoms.gray40];
  return (
    <TLText style={[small, atoms.tc, atoms.mtauto, atoms.pt3]}>
      {t(`${texts}.terms.copy1`)}
      <UnderlinedLink
        I18nId={`${texts}.terms.link`}
        style={small}
        onPress={() => navigation.navigate('loyaltyTermsWebView')}
      />
      {t(`${texts}.terms.copy2`)}
    </TLText>
  );
}
