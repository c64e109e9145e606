import { amplitudeHelper } from '../../platform/productAnalytics';

/** Product analytics: events named in words, such as "Barcode Creation". Other events go to `EventTracker`. */
export const ProductAnalytics = {
  // They give nothing back: an effect would call it at its end.
  init: (key: string) => void amplitudeHelper.init(key),
  logEvent: (name: string) => void amplitudeHelper.logEvent(name),
  logEventWithProps: (name: string, properties?: object) =>
    void amplitudeHelper.logEventWithProps(name, { ...properties }),
  setUserId: (id: string | null) => void amplitudeHelper.setUserId(id),
  setUserProperties: (properties: object) => void amplitudeHelper.setUserProperties(properties),
};
