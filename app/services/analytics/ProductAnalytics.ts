import { amplitudeHelper } from '../../platform/productAnalytics';

/** Product analytics: events named in words, such as "Barcode Creation". Other events go to `EventTracker`. */
export const ProductAnalytics = {
  init: (key: string) => amplitudeHelper.init(key),
  logEvent: (name: string) => amplitudeHelper.logEvent(name),
  logEventWithProps: (name: string, properties?: object) =>
    amplitudeHelper.logEventWithProps(name, { ...properties }),
  setUserId: (id: string | null) => amplitudeHelper.setUserId(id),
  setUserProperties: (properties: object) => amplitudeHelper.setUserProperties(properties),
};
