import { html, raw } from 'hono/html';
import { brandIn } from '../countries';
import type { Data } from '../Data';
import type { Call } from '../Family';
import { placeOrder } from '../orders/placeOrder';
import { page, webViewLink } from '../pages/page';
import { formatPrice } from '../shop/language';
import { type Checkout, checkouts } from './checkouts';

export const PORTAL_HOST = 'checkout.tolvenar.example';

/** Where the consumer approves a checkout: "/checkout/<id>". */
export function portal(c: Call, data: Data) {
  const checkout = data.get(checkouts).find(({ id }) => c.req.path === `/checkout/${id}`);
  if (!checkout || checkout.state === 'used' || checkout.state === 'cancelled') {
    const cancel = checkout?.redirectCancelUrl ?? 'https://www.tolvenar.example/cancelCheckout';
    const links = [{ text: 'Back', url: cancel }];
    return c.html(page({ title: 'This checkout has ended', paragraphs: [], links }), 404);
  }
  if (c.req.method !== 'POST') return c.html(portalPage(checkout));

  if (checkout.state === 'open') checkout.state = 'approved';
  const next = new URL(checkout.redirectConfirmUrl);
  next.searchParams.set('status', 'SUCCESS');
  next.searchParams.set('ppaConfirmToken', checkout.ppaConfirmToken);
  return c.json({ next: next.href });
}

const style = `
  body { margin: 0; font: 16px/1.45 system-ui, sans-serif; color: #111; background: #fff }
  header { padding: 28px 24px; text-align: center; background: #b2fce4 }
  header b { display: block; margin-bottom: 14px; font-size: 20px }
  h1 { margin: 0; font-size: 40px; line-height: 1.2 }
  h2 { margin: 0 0 8px; font-size: 17px }
  main { max-width: 480px; margin: auto; padding: 24px }
  ol { margin: 0 0 20px; padding: 0 }
  li { display: flex; gap: 12px; align-items: center; padding: 12px 0; border-bottom: 1px solid #e5e5e5 }
  li i { width: 22px; height: 22px; border: 2px solid #111; border-radius: 50%;
    background: conic-gradient(#111 var(--paid), #fff 0) }
  li span { flex: 1 }
  small { color: #555 }
  a { color: inherit }
  button, .cancel { display: block; box-sizing: border-box; width: 100%; margin-top: 14px; padding: 15px; font: inherit;
    font-weight: 700; text-align: center; border: 0; border-radius: 12px }
  button { color: #fff; background: #000; cursor: pointer }
`;

// The app's web view hears of a link, but not of a redirect.
const approve = `
  document.querySelector('button').addEventListener('click', async () => {
    const reply = await fetch(location.href, { method: 'POST' });
    if (!reply.ok) return location.reload();
    const link = document.querySelector('#next');
    link.href = (await reply.json()).next;
    link.click();
  });
`;

function portalPage({ account, merchant, cents, redirectCancelUrl }: Checkout) {
  const country = account.countryCode;
  const brand = brandIn(country);
  const price = (amount: number) => formatPrice(amount, { country, language: 'en' });
  const { instalments } = placeOrder(account, { store: merchant.name, cents, placed: 0 }, '0');
  const day = (dueDate: string | null) =>
    new Date(`${dueDate}T12:00`).toLocaleDateString(`en-${country}`, { dateStyle: 'long' });
  return html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${brand} checkout</title>
    <style>${raw(style)}</style>
    <script>${raw(webViewLink)}</script>
  </head>
  <body>
    <header><b>${brand}</b><h1>${price(cents)}</h1>at ${merchant.name}</header>
    <main>
      <h2>Four payments, every two weeks</h2>
      <ol>${instalments.map(
        (each) =>
          html`<li><i style="--paid: ${each.number * 25}%"></i><span>${day(each.dueDate)}</span><b>${price(each.cents)}</b></li>`,
      )}</ol>
      <small>You pay only for what ${merchant.name} charges. By approving you agree to the
        <a href="https://www.${brand.toLowerCase()}.example/legal/terms" target="_blank">terms</a>.</small>
      <button>Approve</button>
      <a class="cancel" href="${redirectCancelUrl}">Cancel</a>
      <a id="next" hidden></a>
    </main>
    <script>${raw(approve)}</script>
  </body>
</html>`;
}
