/*
 * Lists the merchants and lets a press decide how the next single-use card call is refused. Each
 * button hands its row of `refusals` to `prepare`, which registers the reply with the local
 * service.
 */
import { merchants } from '../../server/sites/merchants';
import type { Section } from '../Section';
import { localService } from '../service';

/**
 * `path` is added to the call's name: '/cancel' gives `POST single_use_cards/cancel`, and ''
 * leaves the bare call. `text` is the button's label, its React key and the message in the reply,
 * so it must differ from row to row.
 */
const refusals = [
  { text: 'Too many cards today', path: '', status: 429, errorCode: 'too_many_requests' },
  { text: 'Confirming fails', path: '/confirm', status: 404, errorCode: 'Not Found' },
  { text: 'Cancelling is refused', path: '/cancel', status: 401, errorCode: 'Unauthorized' },
];

/**
 * The status goes out twice, as the reply's own and as `httpStatusCode` in its body, for example
 * 429 in both. Taking both from one field keeps them equal.
 */
const prepare = ({ text, path, status, errorCode }: (typeof refusals)[number]) =>
  localService().replyNext(`POST single_use_cards${path}`, {
    status,
    body: { errorCode, errorId: 'provoked', message: text, httpStatusCode: status },
  });

const Content = () => (
  <>
    <p className="hint">
      The flag “ghost-card” brings these shops. Each sells a starter set for 49.99; its “Express
      checkout” leads past the cart.
    </p>
    {merchants.map(({ name, about }) => (
      <p key={name} className="hint">
        <b>{name}</b> {about}.
      </p>
    ))}
    <fieldset className="row">
      <legend>The next time</legend>
      {refusals.map((refusal) => (
        <button type="button" key={refusal.text} onClick={() => prepare(refusal)}>
          {refusal.text}
        </button>
      ))}
    </fieldset>
  </>
);

export const section: Section = { title: 'Single-use card', tab: 'outside', place: 87, Content };
