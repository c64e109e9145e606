import type { RouteName } from '../../base/navigation/routes';

export interface PinRouteParameters {
  /** To be run once the issuer's page has set the PIN. */
  successCallback: () => void;
  prevRouteName?: RouteName;
}

declare global {
  interface RouteParameters {
    tolvenarCardPinNativeContainer: PinRouteParameters;
    tolvenarCardSetPinWebViewContainer: PinRouteParameters;
    tolvenarCardChangePinWebViewContainer: PinRouteParameters;
  }
}
