/*
 * Reads the consumer slice and derives from it what is shown of the consumer: names, addresses,
 * account standing and the texts of a contact change. Plain reads are ordinary functions, while
 * those that build a new object or array go through `createSelector`, so the same reference comes
 * back as long as their inputs stay the same. The derived ones build on each other: the address
 * and the names both start at `getProfile`, and the joined texts start from those.
 * `createSelector` takes its input selectors when the module loads, so an input has to be declared
 * above the selector that uses it.
 */
import { createSelector } from 'reselect';
import { CONSUMER_ACCOUNT_STATUS } from '../../base/constants/enumerations';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import { type CountryCode, settings } from '../../base/settings';
import { currentLocale, t } from '../../i18n/translator';
import type { VerificationStep } from './verificationSteps';

// The authentication slice is read directly: its selectors read this one.

export const getConsumer = ({ consumer }: StoreState) => consumer;
export const getConsumerId = ({ consumer }: StoreState) => consumer.id;
export const getEmail = ({ consumer }: StoreState) => consumer.email;
export const getMobileNumber = ({ consumer }: StoreState) => consumer.mobileNumber;
export const getProfile = ({ consumer }: StoreState) => consumer.profile;
export const getSessions = ({ consumer }: StoreState) => consumer.sessions;
export const getAccountStatus = ({ consumer }: StoreState) => consumer.accountStatus;
export const getVerificationStep = ({ consumer }: StoreState) => consumer.verificationStep;
export const getIsPosting = ({ consumer }: StoreState) => consumer.isPosting;
export const getIsFetchingConsumer = ({ consumer }: StoreState) => consumer.isFetching;
export const getErrorMessage = ({ consumer }: StoreState) => consumer.errorMessage;
export const getErrorKey = ({ consumer }: StoreState) => consumer.errorKey;
export const getUpdateFinished = ({ consumer }: StoreState) => consumer.updateFinished;
export const getIsSubscribed = ({ consumer }: StoreState) => consumer.isSubscribed;
export const getIsSubscriptionConfirmed = ({ consumer }: StoreState) =>
  consumer.isSubscriptionConfirmed;
export const getIsSubscriptionAwaited = ({ consumer }: StoreState) =>
  consumer.isSubscriptionAwaited;
export const getMarketingSubscription = ({ consumer }: StoreState) =>
  consumer.marketingSubscription;
export const getIsEmailSubscribed = ({ consumer }: StoreState) =>
  consumer.marketingSubscription.emailOptin;
export const getIsPushNotificationSubscribed = ({ consumer }: StoreState) =>
  consumer.marketingSubscription.pushNotificationOptin;
export const getIsProfileConfirmed = ({ consumer }: StoreState) => consumer.profileConfirmed;
export const getBarcodeEligible = ({ consumer }: StoreState) => consumer.isBarcodeEligible;
/**
 * The slice starts with `orderHistoryPresent` false, so this is also true before any reply has
 * told of earlier orders.
 */
export const getIsNewUser = ({ consumer }: StoreState) => !consumer.orderHistoryPresent;

/** As the service gave it: none before a consumer is known. */
export const getRegion = ({ consumer }: StoreState) => consumer.region;

/** The consumer's country, or the build's default one. The request context has a `getCountryCode` of its own. */
export const getCountryCode = ({ consumer }: StoreState): CountryCode =>
  consumer.countryCode || DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];

/**
 * Uses the consumer's own country and not the default that `getCountryCode` falls back to. An
 * unknown country becomes an empty text, which is not in the list, and so gives false.
 */
export const isStatePickerSupported = ({ consumer }: StoreState) =>
  ['CA', 'US', 'AU'].includes(consumer.countryCode ?? '');

/** Also while a login step runs. */
export const getIsFetching = ({ consumer, auth }: StoreState) =>
  consumer.isFetching || auth.isFetching;

/**
 * True while a request is posted, and also at the steps where the first code has been accepted and
 * the new contact comes next. With `isPosting` false, 'ChangeEmail-SetNewEmail' still gives true,
 * but 'ChangeEmail-VerifySms' gives false.
 */
export const getIsVerifying = ({ consumer }: StoreState) =>
  consumer.isPosting ||
  consumer.verificationStep === 'ChangeEmail-SetNewEmail' ||
  consumer.verificationStep === 'ChangeMobile-SetNewMobile';

/** Meanwhile no code is sent and none asked for: one answer would count for two requests. */
export const getIsVerifyingOrResending = (state: StoreState) =>
  getIsVerifying(state) ||
  getVerificationStep(state) === 'ChangeEmail-ResendSms' ||
  getVerificationStep(state) === 'ChangeMobile-ResendEmail';

export const getHasHardshipStatus = (state: StoreState) =>
  getAccountStatus(state) === CONSUMER_ACCOUNT_STATUS.hardship;
export const getHasPaymentArrangementStatus = (state: StoreState) =>
  getAccountStatus(state) === CONSUMER_ACCOUNT_STATUS.paymentArrangement;
export const getHasWrittenOffStatus = (state: StoreState) =>
  getAccountStatus(state) === CONSUMER_ACCOUNT_STATUS.writtenOff;
/**
 * A written-off account is not counted here but by `getHasSuspendedAccount`, so whoever wants to
 * catch all three standings has to ask both.
 */
export const getHasRestrictedAccount = (state: StoreState) =>
  getHasHardshipStatus(state) || getHasPaymentArrangementStatus(state);
/**
 * The same function under a second name: a change to the written-off test changes this answer too.
 */
export const getHasSuspendedAccount = getHasWrittenOffStatus;

/** The newest first. */
export const getConsumerDeliveryAddresses = createSelector(
  ({ consumer }: StoreState) => consumer.deliveryAddresses,
  (addresses) => [...addresses].sort((one, other) => other.id - one.id),
);
/**
 * Takes the first address marked as preferred in the order of the slice, not in the newest-first
 * order of the selector above. An address without the mark is passed over, and an empty list gives
 * null.
 */
export const getPreferredDeliveryAddress = ({ consumer }: StoreState) =>
  consumer.deliveryAddresses.find(({ preferred }) => preferred === true) ?? null;
export function getPreferredDeliveryAddressFormatted(state: StoreState) {
  const address = getPreferredDeliveryAddress(state);
  if (!address) return null;
  // `state` is renamed because the parameter of this function already has that name.
  const { address1, address2, suburb, state: region, postcode } = address;
  // Missing and empty parts drop out before the join, so no double commas appear: "1 High St", no
  // second line, "Carlton", "VIC" and "3053" give "1 High St, Carlton, VIC, 3053".
  return [address1, address2, suburb, region, postcode].filter(Boolean).join(', ');
}

/**
 * The order matters: `getAddress` adds its keys in this order, and `getFormattedAddress` joins the
 * values in the order in which the keys were added.
 */
const residentialFields = ['line1', 'line2', 'suburb', 'state', 'postcode'] as const;

/** The residential address, with only the fields it has. */
export const getAddress = createSelector(getProfile, (profile) => {
  // Null stands for no profile at all. A profile without an address gives an empty object instead.
  if (!profile) return null;
  // `flatMap` filters and maps in one pass. An empty array adds nothing, and the doubled brackets
  // are needed because one level is flattened away, which leaves the pair of field and value. Only
  // null and undefined count as missing.
  const present = residentialFields.flatMap((field) => {
    const value = profile.address?.[field];
    return value == null ? [] : [[field, value]];
  });
  return Object.fromEntries(present) as Partial<Record<(typeof residentialFields)[number], string>>;
});
/**
 * Null without a profile, but an empty text for a profile without an address, since the empty
 * object from `getAddress` is truthy.
 */
export const getFormattedAddress = createSelector(getAddress, (address) =>
  address ? Object.values(address).join(', ') : null,
);

/** What the consumer is called. Who has a single name has it as surname, and "-" as given names. */
export function getProfileName(state: StoreState): string {
  const { givenNames, surname } = getNames(state);
  return givenNames === '-' ? surname : givenNames;
}
/**
 * Each missing level, from the profile down to the single name, ends as an empty text, so the
 * callers can join and compare without checks. The functions around it may stand above or below,
 * because they read it only when called.
 */
export const getNames = createSelector(getProfile, (profile) => ({
  givenNames: profile?.name?.givenNames ?? '',
  surname: profile?.name?.surname ?? '',
}));
export function getFullName(state: StoreState): string {
  const { givenNames, surname } = getNames(state);
  // The trim removes the space that is left when one part is missing: no given names and "Lee"
  // would otherwise give " Lee".
  return `${givenNames} ${surname}`.trim();
}
export function getInitials(state: StoreState): string {
  const { givenNames, surname } = getNames(state);
  // Destructuring a text takes its first whole character, even one that fills two UTF-16 units.
  // The default covers an empty name: "ana" and "lee" give "AL", an empty text and "lee" give "L".
  return [givenNames, surname].map(([first = '']) => first.toUpperCase()).join('');
}
export const getProfileSurname = (state: StoreState) => getNames(state).surname;

/**
 * Serves twice: in the tables below the fields hold translation keys, and in the result of
 * `getVerificationStepLabels` they hold the translated texts. A step without `resend` offers no
 * code to send again.
 */
interface StepLabels {
  header: string;
  subheader: string;
  resend?: string;
}

/**
 * The keys are relative. The selector looks up `header` and `subheader` under
 * `verificationStepLabels`, but `resend` one level higher.
 */
const changeEmail: StepLabels = {
  header: 'changeEmail.header',
  subheader: 'changeEmail.subHeader',
  resend: 'resendCode',
};
const changeMobile: StepLabels = {
  header: 'changeMobile.header',
  subheader: 'changeMobile.subHeader',
  resend: 'resendEmailCode',
};
/**
 * The `Record` type asks for an entry for each step, so a step added to `VerificationStep` does
 * not compile until it has labels here. The two resending steps differ from their change's shared
 * labels only in the `resend` text.
 */
const labelKeys: Record<VerificationStep, StepLabels> = {
  'ChangeEmail-VerifySms': changeEmail,
  'ChangeEmail-ResendSms': { ...changeEmail, resend: 'resendingCode' },
  'ChangeEmail-SetNewEmail': changeEmail,
  'ChangeMobile-VerifyEmail': changeMobile,
  'ChangeMobile-ResendEmail': { ...changeMobile, resend: 'resendingEmailCode' },
  'ChangeMobile-SetNewMobile': changeMobile,
  // The last step of each change is proved the way the other change begins, so it borrows that header.
  'ChangeEmail-VerifyNewEmail': {
    header: changeMobile.header,
    subheader: 'verifyEmail.subHeader',
  },
  'ChangeMobile-VerifyNewMobile': {
    header: changeEmail.header,
    subheader: 'verifySms.subHeader',
  },
};

/** In the language of the moment: the next consumer may read another one. */
export const getVerificationStepLabels = createSelector(
  getVerificationStep,
  currentLocale,
  (step): StepLabels => {
    // Outside a change the header and subheader are single spaces, so they are still texts that
    // are not empty.
    if (!step) return { header: ' ', subheader: ' ' };
    const { header, subheader, resend } = labelKeys[step];
    // For example, `changeEmail.header` ends as
    // `consumer.selectors.verificationStepLabels.changeEmail.header`.
    const text = (key: string) => t(`consumer.selectors.${key}`);
    // Spreading an undefined `resend` adds nothing, so the key is absent from the result and
    // `text` is not called for it.
    return {
      header: text(`verificationStepLabels.${header}`),
      subheader: text(`verificationStepLabels.${subheader}`),
      ...(resend && { resend: text(resend) }),
    };
  },
);
