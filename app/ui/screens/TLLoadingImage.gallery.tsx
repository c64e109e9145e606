/*
 * Exhibits the loading image with an address of a logo and a wrong one, so that both the load and
 * the error handler can be tried.
 */
import { show } from '../gallery/exhibit';
import { always, calls, oneOf } from '../gallery/fields';
import { logoAddress } from '../gallery/logoAddress';
import { TLActivityIndicator } from '../loading/TLActivityIndicator';
import { TLLoadingImage } from './TLLoadingImage';

/**
 * The indicator is passed as a function, which the image calls while it is still waiting.
 */
export const exhibit = show(TLLoadingImage, {
  source: oneOf({ 'a logo': { uri: logoAddress }, 'a wrong address': { uri: '/nothing.png' } }),
  renderLoadingIndicator: always(() => <TLActivityIndicator />),
  resizeMode: oneOf(['contain', 'cover']),
  style: always({ width: 200, height: 100 }),
  onLoad: calls(),
  onError: calls(),
});
