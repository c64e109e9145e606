import {
  PRODUCTION_BUNDLE_IDS_ANDROID,
  PRODUCTION_BUNDLE_IDS_IOS,
} from '../../base/constants/applications';
import type { AppSettings } from '../../base/settings';
import { type AnonymousIdentity, helpDesk } from '../../platform/helpDesk';
import { getBundleId } from '../device/deviceFacts';

/** Only production builds can prove to the help desk who the consumer is. */
export const isProdInstance = () =>
  [...PRODUCTION_BUNDLE_IDS_IOS, ...PRODUCTION_BUNDLE_IDS_ANDROID].includes(getBundleId());

export const HelpCenterNative = {
  /** Once, when the app starts. */
  init(settings: AppSettings['zendesk']) {
    helpDesk.initialize(settings);
    helpDesk.setupAnonymousIdentity({});
  },
  /** `token` names the consumer in production builds, `identity` in all others. */
  setIdentity(token: string, settings: AppSettings['zendesk'], identity: AnonymousIdentity) {
    if (!isProdInstance()) {
      helpDesk.setupAnonymousIdentity(identity);
      return;
    }
    helpDesk.initializeJWT(settings);
    helpDesk.setupIdentity(token);
  },
  /** Whoever opens the help centre next is nobody it knows. */
  forgetIdentity: () => helpDesk.setupAnonymousIdentity({}),
  showHelpCenter: (
    countryCode: string,
    locale: string,
    version: string,
    isSignedIn: boolean,
    groupIds: readonly string[] = [],
  ) => helpDesk.showHelpCenter(countryCode, locale, version, isSignedIn, groupIds),
};
