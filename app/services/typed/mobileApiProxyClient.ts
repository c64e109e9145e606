import { orvanelDebug } from '../../devtools/orvanelDebug';
import { buildMobileApiProxyUrl } from '../request/addresses';
import { requestContext } from '../request/requestContext';
import {
  bearerAuthHeader,
  ghostCardHeaders,
  timeout,
  tolvenarHeaders,
  url,
} from '../request/requestMiddlewares';
import { rewardsCalls } from './calls/rewards';
import { singleUseCardCalls } from './calls/singleUseCard';
import { wishlistCalls } from './calls/wishlists';
import { createClient } from './createClient';
import { createFetch } from './createFetch';
import { renewAccessToken } from './renewAccessToken';

/** The favourites of all regions are kept in one place. */
const addressOf = (path: string) =>
  buildMobileApiProxyUrl(
    requestContext.getCountryCode(),
    path,
    path.includes('favorite') ? 'NORTH_AMERICA' : requestContext.getRegion(),
  );

/** Calls that screens make directly. */
export const mobileApiProxyClient = createClient(
  { ...wishlistCalls, ...singleUseCardCalls, ...rewardsCalls },
  createFetch(
    renewAccessToken(),
    url(addressOf),
    tolvenarHeaders(),
    bearerAuthHeader(),
    ghostCardHeaders(),
    orvanelDebug(),
    timeout(),
  ),
);
