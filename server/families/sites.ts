import type { Account } from '../Account';
import type { Family } from '../Family';
import { page } from '../pages/page';
import { PORTAL_HOST, portal } from '../single-use/portal';
import { siteAt } from '../sites/Site';
import { shopSite } from '../sites/shopSite';

/** A site's pages are asked for without a token: they go by the consumer who called last. */
const visitor = (): { account?: Account } => ({});

/** The invented web sites, told apart by their host. Stands first: their paths are their own. */
export const sites: Family = (routes, data) => {
  routes.use(async (c, next) => {
    if (c.var.account) data.get(visitor).account = c.var.account;
    const { hostname, port } = new URL(c.req.url);
    const host = /^(.+\.example)\.localhost$/.exec(hostname)?.[1];
    if (!host) return next();

    c.header('cache-control', 'no-store');
    if (host === PORTAL_HOST) return portal(c, data);
    const { account } = data.get(visitor);
    const site = siteAt(host, port, account?.countryCode ?? 'AU');
    if (site) return shopSite(c, data, site, account);
    const paragraphs = ['The local service has no pages for this site.'];
    return c.html(page({ title: host, paragraphs, links: [] }), 404);
  });
};
