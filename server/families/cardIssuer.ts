/*
 * Serves the page on which a PIN is chosen and takes the PIN that is posted back. Both routes
 * check the same three tokens through one helper: the user token finds the account, whose holder
 * must have that card and still hold the one-time token. Opening the page uses nothing up; setting
 * the PIN does, after which the same address shows the expired page.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, raw } from 'hono/html';
import { z } from 'zod';
import { accounts } from '../accounts';
import type { Family } from '../Family';
import { page } from '../pages/page';
import { holderOf } from '../pos-card/posCards';
import { readBody } from '../readBody';
import { refuse } from '../refuse';

/**
 * Read once when the module loads, so a missing file shows at the start and not at the first
 * visit.
 */
const script = readFileSync(join(import.meta.dirname, '../pages/setPin.js'), 'utf8');

const tokens = z.object({
  one_time_token: z.string(),
  user_token: z.string(),
  card_token: z.string(),
});
/**
 * Limited to http and https because the address becomes the Continue link, where a javascript:
 * address would run on a click.
 */
const visit = tokens.extend({ success_url: z.url({ protocol: /^https?$/ }) });

/** The issuer of the in-store card, with its page on which a PIN is chosen. */
export const cardIssuer: Family = (routes, data) => {
  function holderWith({ one_time_token, user_token, card_token }: z.output<typeof tokens>) {
    const account = data.get(accounts).find(({ id }) => id === user_token);
    const holder = account && holderOf(data, account);
    // A holder without a card gives undefined here, which equals no card token, as the schema lets
    // only strings through.
    const fits = holder?.card?.token === card_token && holder.pinTokens.has(one_time_token);
    return fits ? holder : undefined;
  }

  routes.get('/card-issuer/set_pin', (c) => {
    // The address holds the tokens: no further request may name it as where it came from.
    c.header('referrer-policy', 'strict-origin');
    const asked = visit.safeParse(c.req.query()).data;
    if (!asked || !holderWith(asked)) return c.html(expired, 403);
    return c.html(
      page({
        title: 'Choose your PIN',
        paragraphs: ['Some shops ask for it after you have tapped your card.'],
        content: form(asked.success_url),
      }),
    );
  });

  routes.post('/card-issuer/set_pin', async (c) => {
    const asked = await readBody(c, tokens.extend({ pin: z.string().regex(/^\d{4}$/) }));
    const holder = holderWith(asked);
    if (!holder?.card) return refuse('forbidden', 403);
    // Nothing is awaited between the token check and this deletion, so of two posts with the same
    // token just one sets a PIN.
    holder.pinTokens.delete(asked.one_time_token);
    // Records that a PIN is set; the digits themselves are not kept on the card.
    holder.card.pinSet = true;
    return c.json({});
  });
};

const expired = page({
  title: 'This page has expired',
  paragraphs: ['It sets one PIN only. Go back and start again.'],
});

const style = `
  form, label { display: grid; gap: 6px }
  form { gap: 14px }
  input, button { padding: 12px; border: 1px solid #999; border-radius: 10px; font: inherit }
  input { min-width: 0; letter-spacing: 8px }
  button { border: 0; background: #111; color: #fff; font-weight: 600 }
  [role=alert] { margin: 0; color: #c30 }
`;

const field = (name: string, label: string) =>
  html`<label>${label}<input name="${name}" type="password" inputmode="numeric" pattern="[0-9]{4}" maxlength="4" autocomplete="off" required></label>`;

/**
 * The html helper escapes the success address, which comes from the query. Style and script are
 * the server's own text and go through raw, as escaping would spoil their quotes and angle
 * brackets.
 */
const form = (successUrl: string) => html`
  <style>${raw(style)}</style>
  <form method="post">
    ${field('pin', 'New PIN')}
    ${field('again', 'Confirm PIN')}
    <p role="alert"></p>
    <button>Set PIN</button>
  </form>
  <p id="done" hidden>Your PIN is set. <a href="${successUrl}">Continue</a></p>
  <script type="module">${raw(script)}</script>`;
