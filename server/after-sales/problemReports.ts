/*
 * Takes a consumer's problem report on one of their own orders, with one to three files, and lets
 * the control routes read it back. Reports and files lie in two lists in memory; a report holds a
 * path in place of the file itself. The number that ends the path is the file's index in its list,
 * so that list may only grow at its end.
 */
import { z } from 'zod';
import type { Family } from '../Family';
import { findOrder } from '../orders/findOrder';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';
import type { ProblemReport } from './afterSalesControl';

const reports = (): ProblemReport[] => [];
const photos = (): File[] => [];

const report = z.object({
  reason: z.enum(['ORDER_REFUND_RETURN', 'SINGLE_USE_CARD']),
  reasonDetail: z.enum(['NOT_RECEIVED_GOODS', 'OUT_OF_STOCK', 'MERCHANT_CANCELLED']),
  subject: z.string().min(1),
  files: z
    .array(z.file().max(5 * 1024 * 1024))
    .min(1)
    .max(3),
});

/** What consumers send to the support team. */
export const problemReports: Family = (routes, data) => {
  routes.post('/v1/consumers/orders/:id/report-problem', async (c) => {
    const order = findOrder(data, signedIn(c), c.req.param('id'));
    const form = await c.req.parseBody({ all: true }).catch(() => refuse('invalid_object'));
    // A single upload arrives as a bare value and several as an array; flat() makes an array of
    // both. Without any file it is [undefined], which the schema refuses.
    const { files, ...texts } =
      report.safeParse({ ...form, files: [form.files].flat() }).data ?? refuse('invalid_object');
    data.get(reports).push({ orderId: order.id, ...texts, files: files.map(keep) });
    return c.json({});
  });

  // push() returns the new length, so one less is the file's index: the first gets photos/0.
  function keep(file: File) {
    const place = data.get(photos).push(file) - 1;
    const { name, type, size } = file;
    return { name, type, size, path: `control/after-sales/photos/${place}` };
  }

  routes.get('/control/after-sales/reports', (c) => c.json(data.get(reports)));
  routes.get('/control/after-sales/photos/:place', async (c) => {
    const file = data.get(photos)[Number(c.req.param('place'))] ?? refuse('not_found', 404);
    // Whatever was uploaded, it runs no script at the service's address.
    return c.body(await file.arrayBuffer(), 200, {
      'content-type': file.type,
      'content-security-policy': 'sandbox',
      'cache-control': 'no-store',
    });
  });
};
