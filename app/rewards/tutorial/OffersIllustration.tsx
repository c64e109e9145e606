import dayjs from 'dayjs';
import { View } from 'react-native';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { atoms } from '../../ui/theme/theme';
import { OFFER_CARD_WIDTH } from '../layout';
import { LoyaltyOfferCard } from '../offers/LoyaltyOfferCard';
import type { LoyaltyOffer } from '../store/records';

export const OffersIllustration = () => (
  <View style={[atoms.flx_row, atoms.jcsb, atoms.ph3]}>
    {[sampleOffer(1, 11, 5), sampleOffer(2, 16, 10)].map((offer, position) => (
      <LoyaltyOfferCard
        key={offer.offerId}
        tutorialMode
        isEnrolled
        offer={offer}
        position={position}
        width={OFFER_CARD_WIDTH()}
        screenContext="tutorial"
        viewedOffersIds={[]}
        hasScrolled={false}
        availableOffersCurrentCycle={0}
      />
    ))}
  </View>
);

const sampleOffer = (offerId: number, daysLeft: number, value: number): LoyaltyOffer => ({
  offerId,
  endDate: dayjs(now())
    .add(24 * daysLeft, 'hour')
    .toISOString(),
  description: t('loyaltyV2.hubTutorial.offers.offerText', { value, appName: settings.appName }),
  status: 'AVAILABLE',
  availableOffersCount: 1,
  daysToRedeemAfterActivation: 1,
  pointsEarnedTowardNextOffer: 0,
  totalPointsForNextOffer: 0,
  merchantIds: [0],
  merchantShopId: 0,
  merchantName: '',
  merchantShopLogoUrl: '',
  merchantShopUrl: '',
  channels: [],
  locations: '',
  termsAndConditions: '',
  startDate: '',
  activatedDate: '',
  expirationDate: '',
  redemptionDate: '',
});
