/*
 * Removes from a parsed reply the known fields whose values have the wrong type, so that a reader
 * finds them fitting, null or absent. `kinds` pairs each check with the field names it governs,
 * `fitsByName` makes a lookup by name of it, and wellFormed walks through records and lists with
 * that lookup. Where a field stands in the reply plays no part, and names without a check are
 * kept. Records are changed in place, while lists are copied.
 */
import dayjs from 'dayjs';

// The service gives a field the same type wherever it sends it.

/** "constructor" is none: it would find something in every table. */
const isText = (value: unknown) => typeof value === 'string' && !(value in {});
/**
 * Null and lists are also of type "object", so both have to be ruled out by hand.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
/**
 * Text such as '7.50' fits and stays text, so a reader still has to convert it. Empty text fits
 * too, since Number makes 0 of it; NaN and the infinities don't.
 */
const isNumber = (value: unknown) =>
  (typeof value === 'number' || typeof value === 'string') && Number.isFinite(Number(value));

/**
 * One of the two parts is enough. Their own values are checked afterwards, when the walk enters
 * the record and finds `surname` and `givenNames` among the texts.
 */
const isPersonsName = (value: unknown) =>
  isRecord(value) && ('surname' in value || 'givenNames' in value);

/**
 * It matters which function stands here, not just what it accepts: wellFormed turns numbers into
 * text only where the check is `isText` itself. That is why `errorCode` and `message` have it
 * wrapped; with the bare function an `errorCode` of 7 would become '7' instead of being dropped.
 * Ids have a check of their own as well, so a numeric id stays a number.
 */
const kinds: readonly (readonly [fits: (value: unknown) => boolean, names: string])[] = [
  [
    isText,
    `accountStatus actionLink actionTitle address1 address2 availability banner
    biometricCheckProgress brand browser cardBrand channel city code collectionId contactNumber
    contactUrl countryCode creditCardType ctaTitle currency currencyCode description device
    displayName distance_to_user email expiry featured_image_url fingerprint
    formattedPrice full_address givenNames hex_code icon identityCheckStatus imageUrl issuingBank
    lastFour lastLoginAt line1 line2 link link_to_merchant location locationsUrl logo logoUrl
    main_image_url merchant_name merchantName method mobile_image_url mobileNumber
    new_logo_url new_merchant_logo_url numberMask offer_cta_title offer_teaser offer_terms
    offer_text offer_url original_price_formatted otherGivenNames page_description paymentMethodType
    phoneNumber pinToken postcode preferredPaymentMethod price_formatted promoType
    purchasePaymentAgreementDocumentUrl reason related renderedHtml schemeMerchantName self shop_url
    shopImageUrl shopLogoUrl shopName slug source state status suburb surname teaser terms
    termsTitle text title token tokenisationUrl traceId truncatedNumber type updated_at url
    vimroOrderTabMessage`,
  ],
  [
    (value) => isText(value) && dayjs(value as string).isValid(),
    'completedAt created createdAt dob dueDate ends_at expiresAt orderDate refundDate starts_at',
  ],
  [
    (value) => isText(value) || typeof value === 'number',
    `category_id id merchant_id merchantId offerId orderId parent_id paymentScheduleId shopId
    store_id tierId`,
  ],
  [isNumber, 'exchangeRate installmentOrder latitude longitude period position quantity row'],
  [(value) => isNumber(value) || isRecord(value), 'amount price total'],
  [(value) => isText(value) || isPersonsName(value), 'name'],
  // Unlike other texts, these are never read from a number.
  [(value) => isText(value), 'errorCode message'],
  [
    (value) => typeof value === 'boolean',
    `allowed canReturnInStore cvvRequired has_locations hasLocations highlighted in_stock overdue
    paymentUpFront pinSet posBarcodeEligible preferred preorder supported validAccount`,
  ],
  [
    Array.isArray,
    `accounts channels events highlight histories identityDocuments included offers orderItems orders
    paymentDates paymentPeriods paymentSchedules supportedCardTypes walletTokens`,
  ],
  [
    isRecord,
    `address amountDueToday amountPerPayment attributes bank barCode cardSetup category color
    creditLimit donation entity featured_stores identityCheckMetadata latestAssignedPromotion links
    maximum_order_amount maximum_otb_amount merchantInfo merchantOrderAmount meta
    minimum_order_amount offer orderAmount orderAmountAfterPromoDiscount orderAmountAfterRefund
    orderPayment orderSummary originalAmount originalPrice owed owedLateFee paid paymentDetails
    profile refundAmount refundedInstallment relationships repaymentContract shippingAddress store
    stores sub_navigation_items summary top_store_categories top_stores totalPromoDiscountAmount`,
  ],
];

/**
 * A name belongs in one entry of `kinds` only, as a later one would replace the earlier. The lists
 * must not begin or end with white space, or the split would yield an empty name. In a Map, a
 * field called "constructor" finds no check, whereas a plain object would return its inherited
 * one.
 */
const fitsByName = new Map(
  kinds.flatMap(([fits, names]) => names.split(/\s+/).map((name) => [name, fits] as const)),
);

/** What the service sent, without what can't be: fields of another type than theirs, and empty places in lists. */
export function wellFormed<Sent>(sent: Sent): Sent;
export function wellFormed(sent: unknown) {
  // Only lists lose their nulls; in a record null is a valid way to say that there is no value.
  // Entries are not checked for their type, only searched for records and further lists.
  if (Array.isArray(sent)) return sent.filter((entry) => entry !== null).map(wellFormed);
  if (!isRecord(sent)) return sent;
  // The names are gathered before the loop, so fields can be deleted on the way.
  for (const name of Object.keys(sent)) {
    const fits = fitsByName.get(name);
    const value = fits === isText && typeof sent[name] === 'number' ? `${sent[name]}` : sent[name];
    // Comparing with `false` keeps unknown names, for which the check yields undefined.
    // `__proto__` must go before anything is assigned, because assigning to it would change the
    // record's prototype. For example, `paid: 7` is deleted, as it should be a record, while in
    // `owed: { amount: '7.50' }` both levels fit and stay.
    if (name === '__proto__' || (value !== null && fits?.(value) === false)) delete sent[name];
    else sent[name] = wellFormed(value);
  }
  return sent;
}
