/*
 * Answers hosts under .example.localhost as web sites and hands other requests on. The portal
 * comes first, then a shop site found by host, port and the last caller's country, then a 404
 * page.
 */
import type { Family } from '../Family';
import { page } from '../pages/page';
import { lastCaller } from '../signedIn';
import { PORTAL_HOST, portal } from '../single-use/portal';
import { siteAt } from '../sites/Site';
import { shopSite } from '../sites/shopSite';

/** The invented web sites, told apart by their host. Stands first: their paths are their own. */
export const sites: Family = (routes, data) => {
  routes.use(async (c, next) => {
    const { hostname, port } = new URL(c.req.url);
    // "shop.example.localhost" gives "shop.example"; plain "localhost" gives undefined and falls
    // through to next().
    const host = /^(.+\.example)\.localhost$/.exec(hostname)?.[1];
    if (!host) return next();

    c.header('cache-control', 'no-store');
    if (host === PORTAL_HOST) return portal(c, data);
    const { account } = data.get(lastCaller);
    const site = siteAt(host, port, account?.countryCode ?? 'AU');
    if (site) return shopSite(c, data, site, account);
    const paragraphs = ['The local service has no pages for this site.'];
    return c.html(page({ title: host, paragraphs }), 404);
  });
};
