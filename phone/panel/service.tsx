import { type FormEvent, useState } from 'react';
import { build } from '../parts/host';
import { requests } from '../parts/reports';
import type { Section } from '../Section';
import { localService, useControl } from '../service';
import { useCell, useLog } from '../useCell';

function Content() {
  const { service } = useCell(build);
  const [note, setNote] = useState('');
  const tell = async (order: Promise<unknown>, done: string) => {
    try {
      await order;
      setNote(done);
    } catch (error) {
      setNote(error instanceof TypeError ? 'The local service does not answer.' : String(error));
    }
  };
  return (
    <>
      <p className="hint" role="status">
        {note || service}
      </p>
      <NextReply tell={tell} />
      <Sessions tell={tell} />
      <FavouritesLimit tell={tell} />
      <div className="row">
        <button
          type="button"
          onClick={() => tell(localService().release(), 'Delayed replies went out.')}
        >
          Release delayed replies
        </button>
        <button
          type="button"
          onClick={() => tell(localService().reset(), 'The data is as at the start.')}
        >
          Reset the data
        </button>
      </div>
    </>
  );
}

interface Props {
  tell: (order: Promise<unknown>, done: string) => void;
}

function NextReply({ tell }: Props) {
  const known = new Set(useLog(requests).map(({ method, address }) => callOf(method, address)));
  const [kind, setKind] = useState('status');

  function onSubmit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const form = new FormData(event.currentTarget);
    const text = (name: string) => String(form.get(name) ?? '').trim();
    const [method = 'GET', path = ''] = text('call').split(/\s+/);
    const call = `${method.toUpperCase()} ${path}` as const;
    const reply = {
      times: Number(text('times')),
      delay: Number(text('seconds')) * 1000,
      drop: kind === 'drop',
      ...(kind === 'status' && { status: Number(text('status')), body: bodyOf(text('body')) }),
    };
    tell(localService().replyNext(call, reply), `${call}: the next reply is set.`);
  }

  return (
    <form className="next-reply" onSubmit={onSubmit}>
      <label className="field wide">
        Next reply to
        <input
          name="call"
          list="calls"
          required
          pattern="\S+\s+\S+"
          placeholder="GET consumers/orders"
        />
      </label>
      <datalist id="calls">
        {[...known].map((call) => (
          <option key={call} value={call} />
        ))}
      </datalist>
      <label className="field">
        is
        <select value={kind} onChange={(event) => setKind(event.target.value)}>
          <option value="status">this one</option>
          <option value="late">the usual one, late</option>
          <option value="drop">a cut connection</option>
        </select>
      </label>
      {kind === 'status' && (
        <>
          <label className="field short">
            Status
            <input name="status" type="number" min="200" max="599" defaultValue="500" required />
          </label>
          <label className="field wide">
            Body
            <textarea name="body" rows={2} placeholder='{"errorCode": "too_many_requests"}' />
          </label>
        </>
      )}
      <label className="field short">
        After seconds
        <input name="seconds" type="number" min="0" step="0.1" defaultValue="0" required />
      </label>
      <label className="field short">
        Times
        <input name="times" type="number" min="1" defaultValue="1" required />
      </label>
      <button type="submit">Set</button>
    </form>
  );
}

function Sessions({ tell }: Props) {
  const accounts = useControl('accounts') ?? [];
  const known = accounts.filter(
    ({ sessions, credentials }) => sessions.length + credentials.length,
  );
  return (
    <fieldset className="row">
      <legend>New access tokens last</legend>
      {[20, 60, 900].map((tokenLifetime) => (
        <button
          type="button"
          key={tokenLifetime}
          onClick={() =>
            tell(
              localService().setTokenLifetime(tokenLifetime),
              `They last ${tokenLifetime} seconds.`,
            )
          }
        >
          {tokenLifetime < 100 ? `${tokenLifetime} seconds` : `${tokenLifetime / 60} minutes`}
        </button>
      ))}
      {known.map(({ email }) => (
        <button
          type="button"
          key={email}
          onClick={() => tell(localService().revoke(email), `${email} has to log in again.`)}
        >
          Revoke the login of {email}
        </button>
      ))}
    </fieldset>
  );
}

function FavouritesLimit({ tell }: Props) {
  const set = (isReached: boolean, done: string) =>
    tell(localService().setFavouritesLimit(isReached), done);
  return (
    <fieldset className="row">
      <legend>Favourites limit</legend>
      <button type="button" onClick={() => set(true, 'Nobody can save another favourite.')}>
        Reached now
      </button>
      <button type="button" onClick={() => set(false, 'Everybody can save 200 favourites.')}>
        200
      </button>
    </fieldset>
  );
}

/** "GET consumers/orders": without host, version and query. */
const callOf = (method: string, address: string) =>
  `${method} ${address.replace(/^\w+:\/\/[^/]*\/(v\d\/|api\/v1\/)?/, '').replace(/\?.*/, '')}`;

function bodyOf(text: string): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export const section: Section = { title: 'Service', tab: 'service', place: 60, Content };
