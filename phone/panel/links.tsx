import { type FormEvent, useState } from 'react';
import { Select } from '../controls/Choice';
import { Details } from '../controls/Details';
import * as attribution from '../parts/attribution';
import * as dynamicLinks from '../parts/dynamicLinks';
import * as hostUrls from '../parts/hostUrls';
import { opened } from '../parts/links';
import type { Section } from '../Section';
import { localService } from '../service';
import { useCell, useLog } from '../useCell';

const kinds = {
  dynamic: { text: 'Dynamic link, the app runs', send: dynamicLinks.arrived.send },
  launch: { text: 'Dynamic link that starts the app', send: dynamicLinks.launchWith },
  host: { text: 'Address from the host', send: hostUrls.send },
  attribution: { text: 'Link of the attribution service', send: attribution.clickLink },
  failure: { text: 'Error of the attribution service', send: attribution.fail },
};
type Kind = keyof typeof kinds;
const options = (Object.keys(kinds) as Kind[]).map((value) => ({ value, text: kinds[value].text }));
const samples = {
  Address: 'https://www.tolvenar.example/en-AU/payment-schedule',
  Text: 'no network',
};

const FAVOURITES = 'https://www.tolvenar.example/en-AU/favorites';

const readyLinks = {
  'Category: Shoes': 'https://www.tolvenar.example/en-AU/categories/shoes',
  'Unknown category': 'https://www.tolvenar.example/en-AU/categories/no-such-thing',
  'Locations of Otter & Pine':
    'https://www.tolvenar.example/en-AU/stores/10400/locations?storeName=Otter%20%26%20Pine',
  'In-store tab': 'https://www.tolvenar.example/?inStore=true',
  Favourites: FAVOURITES,
  'Favourite stores': `${FAVOURITES}/stores`,
};

async function sendOfferLink() {
  dynamicLinks.arrived.send(`${FAVOURITES}/stores/offers/${await localService().someOffer('AU')}`);
}

function Content() {
  const [kind, setKind] = useState<Kind>('dynamic');
  const field = kind === 'failure' ? 'Text' : 'Address';
  const addresses = useLog(opened);
  const metadata = useCell(attribution.metadata);
  const waiting = useCell(hostUrls.waiting).length;

  function onSubmit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    kinds[kind].send(String(new FormData(event.currentTarget).get(field)));
  }

  return (
    <>
      <form className="next-reply" onSubmit={onSubmit}>
        <Select label="Send a" options={options} value={kind} onChange={setKind} />
        <label className="field wide" key={field}>
          {field}
          <input name={field} defaultValue={samples[field]} required />
        </label>
        <button type="submit">Send</button>
      </form>
      <div className="row">
        {Object.entries(readyLinks).map(([text, address]) => (
          <button type="button" key={text} onClick={() => dynamicLinks.arrived.send(address)}>
            {text}
          </button>
        ))}
        <button type="button" onClick={sendOfferLink}>
          Favourites: an offer
        </button>
      </div>
      {waiting > 0 && <p className="hint">The host keeps {waiting} until the app is ready.</p>}
      {Object.keys(metadata).length > 0 && (
        <Details title="The attribution service knows" value={metadata} />
      )}
      <h3>Opened outside the app</h3>
      {!addresses.length && <p className="hint">Nothing yet.</p>}
      <ol className="entries">
        {addresses.toReversed().map((address, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an address may be opened twice
          <li key={place}>{address}</li>
        ))}
      </ol>
    </>
  );
}

export const section: Section = { title: 'Links', tab: 'outside', place: 80, Content };
