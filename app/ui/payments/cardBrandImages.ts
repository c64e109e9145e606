import type { ComponentType } from 'react';
import {
  AmericanExpressIcon,
  CirrusIcon,
  DinnerClubIcon,
  DiscoverIcon,
  JCBIcon,
  MaestroIcon,
  MasterCardIcon,
  UnionPayIcon,
  VisaIcon,
} from '../../icons/IconIndex';
import type { IconProps } from '../../icons/IconProps';

const images: Readonly<Record<string, ComponentType<IconProps>>> = {
  AMEX: AmericanExpressIcon,
  CIRRUS: CirrusIcon,
  DINERS_CLUB: DinnerClubIcon,
  DISCOVER: DiscoverIcon,
  JCB: JCBIcon,
  MAESTRO: MaestroIcon,
  MASTERCARD: MasterCardIcon,
  UNION_PAY: UnionPayIcon,
  VISA: VisaIcon,
};

/** The drawing of a card's brand, by the service's code; Visa's for any other. */
export const cardBrandImages = (brand?: string | null): ComponentType<IconProps> =>
  images[brand ?? ''] ?? VisaIcon;
