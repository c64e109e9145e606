import { ApplePayIcon } from '../../icons/IconIndex';

/** The mark of Apple Pay where `TLApplePayButtonManager` draws nothing. */
export const TLApplePayImage = () => <ApplePayIcon size={45} />;

export { TLApplePayImage as ApplePayImage };
