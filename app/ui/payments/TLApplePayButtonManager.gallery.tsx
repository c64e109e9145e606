/*
 * Sets up the gallery page of the Apple Pay buttons.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf } from '../gallery/fields';
import { TLApplePayButtonManager } from './TLApplePayButtonManager';

/**
 * The names must match the keys of the component's `types` table, since it draws nothing for an
 * unknown one.
 */
export const exhibit = show(TLApplePayButtonManager, {
  buttonTypeStyle: oneOf([
    'plainWhiteOutline',
    'plainBlackOutline',
    'setUpBlack',
    'inStoreBlack',
    'inStoreWhiteOutline',
  ]),
  onPress: calls(),
  style: atomNames(),
});
