/*
 * Changes a consumer's e-mail address or mobile number in three steps: a code to the contact that
 * stays, the new value, then a code to that new value. The same routes are built for both
 * contacts, with step names from one table. An account holds one change at a time, whose awaits
 * field says which step is due, and a count of wrong codes that outlives single changes. The
 * account's own contact is written only when the last code is right.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Account } from '../Account';
import { accounts, findAccount, perAccount } from '../accounts';
import { countries } from '../countries';
import type { Data } from '../Data';
import type { Family } from '../Family';
import { type Message, sendCode } from '../messages';
import { homeNumber, isForeign } from '../mobileNumber';
import { OneTimeCode } from '../OneTimeCode';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const MOST_WRONG = 5;

type Contact = 'email' | 'mobile';

interface Change {
  id: string;
  /** The change goes through these in order. */
  awaits: 'old code' | 'new value' | 'new code';
  code: OneTimeCode;
  /**
   * Empty until a new value has passed its checks; then it waits here until its code is proved.
   */
  newValue: string;
}

/** The account's last change, and its wrong codes over all of them until a right one. */
const changes = perAccount((): { last?: Change; wrongCodes: number } => ({ wrongCodes: 0 }));

/** How the steps of a change are called: the other contact proves it, the new one is proved. */
const steps = {
  email: {
    proveOld: 'verify-sms',
    resend: 'verify-sms-resend',
    setNew: 'new-email',
    proveNew: 'verify-new-email',
  },
  mobile: {
    proveOld: 'verify-email',
    resend: 'verify-email-resend',
    setNew: 'new-mobile',
    proveNew: 'verify-new-mobile',
  },
};

export const contactChange: Family = (routes, data) => {
  for (const contact of ['email', 'mobile'] as const) addChange(contact);

  function addChange(contact: Contact) {
    const base = `/v1/consumers/change-${contact}`;
    const step = steps[contact];

    routes.post(`${base}/start`, (c) => {
      const account = signedIn(c);
      // An e-mail change is proved by SMS, so it needs a number that takes messages. A mobile
      // change is proved by e-mail and skips both checks.
      if (contact === 'email' && !account.mobile) refuse('verified_mobile_missing');
      if (contact === 'email' && !account.takesSms) refuse('sms_messaging_not_enabled');
      const change: Change = {
        id: randomUUID(),
        awaits: 'old code',
        code: new OneTimeCode(),
        newValue: '',
      };
      // There is one place per account for both contacts, so starting a change drops an unfinished
      // one, whose id then gives not_found.
      data.get(changes)(account).last = change;
      send(change, provenContact(contact, account));
      return c.json({ id: change.id });
    });

    routes.post(`${base}/:id/${step.proveOld}`, async (c) => {
      const change = find(signedIn(c), c.req.param('id'), 'old code');
      const { code } = await readBody(c, z.object({ code: z.string() }));
      prove(signedIn(c), change, code);
      // Reached only with the right code, as prove refuses otherwise. After a wrong one the change
      // still awaits the old code, and the step can be tried again.
      change.awaits = 'new value';
      return c.json({});
    });

    routes.post(`${base}/:id/${step.resend}`, (c) => {
      const account = signedIn(c);
      // Possible only while the old code is awaited. The new code has no resend; a consumer who
      // missed it starts again.
      send(find(account, c.req.param('id'), 'old code'), provenContact(contact, account));
      return c.json({});
    });

    routes.post(`${base}/:id/${step.setNew}`, async (c) => {
      const account = signedIn(c);
      const change = find(account, c.req.param('id'), 'new value');
      const body = await readBody(
        c,
        z.object({ newEmail: z.string().nullish(), newMobile: z.string().nullish() }),
      );
      if (contact === 'email') {
        change.newValue = checkedEmail(data, account, body.newEmail ?? '');
        send(change, { by: 'EMAIL', to: change.newValue });
      } else {
        change.newValue = checkedMobile(data, account, body.newMobile ?? '');
        send(change, { by: 'SMS', to: change.newValue });
      }
      // Set last, so a refused value leaves the change waiting for another one. Once it is set,
      // the new value can no longer be altered within this change.
      change.awaits = 'new code';
      return c.json({});
    });

    routes.post(`${base}/:id/${step.proveNew}`, async (c) => {
      const account = signedIn(c);
      const change = find(account, c.req.param('id'), 'new code');
      const { code } = await readBody(c, z.object({ code: z.string() }));
      prove(account, change, code);
      // The contact's name is also the name of the account's field, so one line serves both. The
      // change is then cleared, and a repeat of this request finds nothing.
      account[contact] = change.newValue;
      data.get(changes)(account).last = undefined;
      return c.json({});
    });
  }

  // Gives the same refusal for no change, another id and a step out of turn. This is what keeps
  // the steps in order, so each handler must pass the state it expects.
  function find(account: Account, id: string, awaits: Change['awaits']) {
    const { last } = data.get(changes)(account);
    return last?.id === id && last.awaits === awaits ? last : refuse('not_found', 404);
  }

  // Each sending renews the change's code, so the one that proved the old contact does not serve
  // for the new one. If renew yields no code, the refusal comes before anything is sent.
  function send(change: Change, to: Pick<Message, 'by' | 'to'>) {
    sendCode(data, { ...to, code: change.code.renew() ?? refuse('failed_to_send_code') });
  }

  function prove(account: Account, { code }: Change, typed: string) {
    const known = data.get(changes)(account);
    // Whatever check returns other than right counts as a miss.
    if (code.check(typed) === 'right') {
      known.wrongCodes = 0;
      return;
    }
    // Counted before the comparison: misses one to four give invalid_code, the fifth and later
    // ones max_attempts_reached, until a right code sets the count back to 0.
    known.wrongCodes++;
    refuse(known.wrongCodes >= MOST_WRONG ? 'max_attempts_reached' : 'invalid_code');
  }
};

/** The contact that stays proves a change of the other. */
const provenContact = (changed: Contact, account: Account): Pick<Message, 'by' | 'to'> =>
  changed === 'email'
    ? { by: 'SMS', to: account.mobile ?? '' }
    : { by: 'EMAIL', to: account.email };

function checkedEmail(data: Data, account: Account, typed: string) {
  const email = typed.trim().toLowerCase();
  if (!z.email().safeParse(email).success) refuse('invalid_email_address');
  const owner = findAccount(data, email);
  if (!owner) return email;
  // The address is taken in either case; the region of its owner decides only which reason is
  // given.
  const isNear = countries[owner.countryCode].region === countries[account.countryCode].region;
  return refuse(isNear ? 'duplicate_email' : 'email_exists_in_another_region');
}

function checkedMobile(data: Data, account: Account, typed: string) {
  const country = countries[account.countryCode];
  // Tested on the number as typed, before it is put into home form, so a foreign number is refused
  // for its origin and not for its format.
  if (isForeign(typed, country)) refuse('declined_due_to_country_origin');
  const mobile = homeNumber(typed, country);
  if (!country.mobile.test(mobile)) refuse('invalid_phone_number');
  // Compares in home form, so a number typed with the country code is found as well. The
  // consumer's own account is among those searched, so the present number is refused as existing.
  const isTaken = data.get(accounts).some((other) => other.mobile === mobile);
  return isTaken ? refuse('existing_phone_number') : mobile;
}
