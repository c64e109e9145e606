import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import { dateUtils } from '../../ui/format/dateUtils';
import {
  type CycleProgress,
  LOYALTY_OFFERS_STATUSES,
  type LoyaltyBonusPointTask,
  type LoyaltyGiftCardItem,
  type LoyaltyOffer,
  type LoyaltyTier,
  type Membership,
  type TierBenefit,
} from './records';

type Fields = Readonly<Record<string, unknown>>;

export const fieldsOf = (value: unknown) => (value ?? {}) as Fields;
const text = <Other = string>(value: unknown, other = '' as Other) =>
  typeof value === 'string' ? value : other;
const optionalText = (value: unknown) => (typeof value === 'string' ? value : undefined);
const number = <Other = number>(value: unknown, other = 0 as Other) =>
  typeof value === 'number' ? value : other;
const list = <Item>(value: unknown): Item[] => (Array.isArray(value) ? value : []);
const day = (value: unknown) => dateUtils.formatAs(text(value), 'MMM DD, YYYY');

/** The request then ends as a failure, and the slice keeps what it has. */
function needed(value: unknown, name: string) {
  if (!value || typeof value !== 'object') throw new TypeError(`The reply lacks its ${name}.`);
  return value as Fields;
}

export function readStatus(data: unknown) {
  const reply = fieldsOf(data);
  return {
    membership: readMembership(fieldsOf(reply.vimroStatus)),
    cycleProgress: readCycleProgress(needed(reply.cycleProgress, 'cycleProgress')),
    offerInfo: { pointsPerOffer: number(fieldsOf(reply.offerInfo).pointsPerOffer) },
    tiers: list(reply.tiers).map(fieldsOf).map(readTier),
  };
}

const readTier = (tier: Fields): LoyaltyTier => ({
  tierId: String(tier.tierId),
  tierName: text(tier.tierName),
  eligiblePoints: number(tier.eligiblePoints),
  benefits: list(tier.benefits).map(fieldsOf).map(readBenefit),
});

const readBenefit = (benefit: Fields): TierBenefit => ({
  icon: optionalText(benefit.icon),
  title: optionalText(benefit.title),
  description: optionalText(benefit.description),
  // A single text counts as one paragraph.
  contents: benefit.contents ? [benefit.contents].flat().map((each) => text(each)) : undefined,
  actionTitle: optionalText(benefit.actionTitle),
  actionLink: optionalText(benefit.actionLink),
  npufBenefit: benefit.npufBenefit === true || undefined,
});

const readTask = (task: Fields): LoyaltyBonusPointTask => ({
  points: number(task.points),
  acquired: task.acquired === true,
  title: text(task.title),
  actionLink: optionalText(task.actionLink),
});

const readMembership = (status: Fields): Membership => ({
  isEnrolled: status.isEnrolled === true,
  isLocked: status.isLocked === true,
  currentTier: text(status.currentTier, '0'),
  eligibleForGiftCard: status.eligibleForGiftCard === true,
  statusExpirationDate: day(status.statusExpirationDate),
});

const readCycleProgress = (period: Fields): CycleProgress => ({
  startDate: day(period.startDate),
  endDate: day(period.endDate),
  pointsToNextTier: number(period.pointsToNextTier, null),
  pointsToKeepCurrTier: number(period.pointsToKeepCurrTier, null),
  pointsToNextOffer: number(period.pointsToNextOffer),
  nextTier: text(period.nextTier, null),
  currentPoints: number(period.currentPoints),
  earnedTier: text(period.earnedTier),
  numOfLatePayments: number(period.numOfLatePayments),
  maximumLatePayments: number(period.maximumLatePayments),
  bonusPoints: list(period.bonusPoints).map(fieldsOf).map(readTask),
  totalBonusPoints: number(period.totalBonusPoints),
});

export function readOffers(data: unknown) {
  const reply = fieldsOf(data);
  return {
    offers: list(reply.offers).map((offer) => readOffer(fieldsOf(offer), reply)),
    availableOffersCurrentCycle: number(reply.availableOffersCurrentCycleCount),
    availableOffersCount: number(reply.availableOffersCount),
    totalDiscountFromAllOffersHtml: text(reply.totalDiscountFromAllOffersHtml),
  };
}

const readOffer = (offer: Fields, reply: Fields): LoyaltyOffer => ({
  offerId: number(offer.offerId),
  merchantIds: list(offer.merchantIds),
  merchantName: text(offer.merchantName),
  merchantShopId: number(offer.merchantShopId),
  merchantShopLogoUrl: addProtocolIfNotPresent(text(offer.merchantShopLogoUrl)),
  merchantShopUrl: text(offer.merchantShopUrl),
  description: text(offer.description),
  channels: list(offer.channels),
  locations: text(offer.locations),
  startDate: text(offer.startDate),
  endDate: text(offer.endDate),
  activatedDate: text(offer.activatedDate),
  expirationDate: text(offer.expirationDate),
  redemptionDate: text(offer.redemptionDate),
  daysToRedeemAfterActivation: number(offer.daysToRedeemAfterActivation),
  termsAndConditions: text(offer.termsAndConditions),
  status: Object.values(LOYALTY_OFFERS_STATUSES).find((word) => word === offer.status) ?? null,
  pointsEarnedTowardNextOffer: number(reply.pointsEarnedTowardNextOffer),
  totalPointsForNextOffer: number(reply.totalPointsForNextOffer),
  availableOffersCount: number(reply.availableOffersCount),
});

export function readGiftCards(data: unknown): LoyaltyGiftCardItem[] {
  const cards = fieldsOf(data).data;
  if (!Array.isArray(cards)) throw new TypeError('The reply lacks its gift cards.');
  return cards.map(fieldsOf).map((card) => {
    const { name, imageUrl } = needed(card.attributes, 'attributes');
    return {
      id: text(card.id),
      link: text(needed(card.links, 'links').self),
      merchantName: text(name),
      imageUrl: text(imageUrl),
    };
  });
}
