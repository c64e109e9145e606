import { orvanelDebug } from '../../devtools/orvanelDebug';
import { buildKesselCorpUrl } from '../request/addresses';
import { requestContext } from '../request/requestContext';
import { timeout, tolvenarHeaders, url } from '../request/requestMiddlewares';
import { registrations } from './calls/registrations';
import { createClient } from './createClient';
import { createFetch } from './createFetch';

/** The consumer API, for those who have no account yet. */
export const registrationsClient = createClient(
  { registrations },
  createFetch(
    url((path) => buildKesselCorpUrl(path, requestContext.getRegion())),
    tolvenarHeaders(),
    orvanelDebug(),
    timeout(),
  ),
);
