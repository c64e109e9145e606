/*
 * Exhibits the store's logo with a good address, a wrong one and none; the latter two end in the
 * store's name, or in nothing with `displayError` off.
 */
import { show } from '../gallery/exhibit';
import { atomNames, number, oneOf, text, yesNo } from '../gallery/fields';
import { logoAddress } from '../gallery/logoAddress';
import { TLStoreLogo } from './TLStoreLogo';

export const exhibit = show(TLStoreLogo, {
  imageUri: oneOf({ 'a logo': logoAddress, 'a wrong address': '/nothing.png', none: null }),
  storeName: text('Harbour Books'),
  size: number(48),
  displayError: yesNo(true),
  containerStyle: atomNames(),
  errorContainerStyle: atomNames(),
});
