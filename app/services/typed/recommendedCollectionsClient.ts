/*
 * Builds the client for recommended collections on the stores address. renewAccessToken comes
 * first, so it wraps all later steps, and bearerAuthHeader runs again whenever it calls next
 * again.
 */
import { orvanelDebug } from '../../devtools/orvanelDebug';
import { buildStoresUrl } from '../request/addresses';
import { bearerAuthHeader, timeout, tolvenarHeaders, url } from '../request/requestMiddlewares';
import { collectionCalls } from './calls/collections';
import { createClient } from './createClient';
import { createFetch } from './createFetch';
import { renewAccessToken } from './renewAccessToken';

export const recommendedCollectionsClient = createClient(
  collectionCalls,
  createFetch(
    renewAccessToken(),
    url((path) => buildStoresUrl(path)),
    tolvenarHeaders(),
    bearerAuthHeader(),
    orvanelDebug(),
    timeout(),
  ),
);

/**
 * Can be taken off the client because the function does not use this.
 */
export const { getRecommendedCollection } = recommendedCollectionsClient;

/** The query of every caller, so that all share one entry of the cache. */
export const withTopProducts = { include: ['top_products'] as ['top_products'] };
