/*
 * Turns the raw fields of an offer into the phrases its cards and sheets show. Dates go through
 * one helper for the end of an offer, so the text and the check for expiry agree.
 */
import dayjs from 'dayjs';
import { t } from '../i18n/translator';
import { now } from '../platform/clock';
import { dateUtils } from '../ui/format/dateUtils';
import { sentenceCase } from '../ui/format/textCase';

/**
 * More than one channel reads as both, without a look at which they are. An unknown single
 * channel, or none, gives an empty text.
 */
export function getChannelsText(channels: readonly string[]) {
  if (channels.length > 1) return t('loyaltyV2.offers.inStoreAndOnlineChannel');
  if (channels[0] === 'IN_STORE') return t('loyaltyV2.offers.inStoreChannel');
  return channels[0] === 'ONLINE' ? t('loyaltyV2.offers.onlineChannel') : '';
}

/** A date without a time lasts to the end of that day. */
const endOf = (date: string) =>
  /^\d{4}-\d\d-\d\d$/.test(date) ? dayjs(date).endOf('day') : dayjs(date || null);

/**
 * An invalid date compares as false, so an offer without a readable date does not count as ended.
 */
export const hasEnded = (date: string) => endOf(date).isBefore(now());

export function getTimeRemainingText(date: string) {
  const end = endOf(date);
  // Without this check an unreadable date would pass hasEnded and be worded as time left.
  if (!end.isValid()) return '';
  if (hasEnded(date))
    return t('loyaltyV2.offers.expired', { date: dateUtils.formatAs(end, 'MMM DD') });
  return sentenceCase(
    t('loyaltyV2.offers.remainingTimeLeft', { remainingTime: end.from(now(), true) }),
  );
}

// The rest have markup, for `TLHtmlText`.

const form = (quantity: number) =>
  quantity <= 0 ? 'Empty' : quantity === 1 ? 'Singular' : 'Plural';

/** How many can be claimed. `getUserOffersCountText` tells how many have been. */
export const getNumberOfOffersToActivate = (quantity: number) =>
  t(`loyaltyV2.offers.toActivate${form(quantity)}`, { quantity });

export const getUserOffersCountText = (quantity: number) =>
  t(`loyaltyV2.activeOffersSection.subTitle${form(quantity)}`, { quantity });

/**
 * 60 earned of 100 gives 40 missing points.
 */
export const getMissingPointsToActivateOffer = (earned: number, total: number) =>
  t('loyaltyV2.offers.activateOffer.missingPointsToActivate', { points: total - earned });
