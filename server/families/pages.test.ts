/*
 * Requests pages without signing in and checks the status and a piece of the body. The table mixes
 * legal pages, a PDF, a help article, a demo page and a tracking address, and the last test covers
 * the switch that hides the navigation bar.
 */
import { expect, test } from 'vitest';
import { createService } from '../service';

// The toString row guards against a lookup that finds an inherited object member instead of a
// page. An empty text matches any body, so the last row checks the status alone.
test.each([
  ['/legal/main/en-AU/credit-reporting-policy', 200, 'Australia · English'],
  ['/legal/main/fr-CA/terms-of-service', 200, 'Canada · français'],
  ['/legal/uk/en-GB/loyalty-terms', 200, 'United Kingdom'],
  ['/legal/main/en-GB/loyalty-terms', 404, 'Page not found'],
  ['/legal/main/en-NZ/credit-reporting-policy', 404, 'Page not found'],
  ['/legal/main/en-US/installment-agreement', 404, 'Page not found'],
  ['/legal/main/en-AU/toString', 404, 'Page not found'],
  ['/legal/static/consumer/Tolvenar_Payment_Authorization.pdf', 200, '%PDF-'],
  [
    '/legal/help/hc/en-nz/articles/360032351471-How-to-opt-out-of-marketing-push-notifications-or-emails',
    200,
    'How to opt out',
  ],
  ['/demo/pages/one', 200, 'https://shop.example/'],
  ['/ddm/activity/src=1000001;type=auuyk0;cat=flood009;ord=1;num=1?', 200, ''],
])('%s: %s', async (path, status, text) => {
  const reply = await createService().request(path);
  expect(reply.status).toBe(status);
  expect(await reply.text()).toContain(text);
});

test('a legal page leaves its own bar out on request, also after a link', async () => {
  const read = async (query: string) =>
    (await createService().request(`/legal/main/en-AU/privacy-policy${query}`)).text();
  expect(await read('')).toContain('<header>');
  const page = await read('?hide_navigation=true');
  expect(page).not.toContain('<header>');
  // The link has to carry the query along, or the bar would be back on the next page.
  expect(page).toContain('href="terms-of-service?hide_navigation=true"');
});
