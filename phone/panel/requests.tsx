import { Entries } from '../controls/Entries';
import { type RequestEntry, requests } from '../parts/reports';
import type { Section } from '../Section';

const path = (address: string) => address.replace(/^\w+:\/\/[^/]*/, '');
const isFine = (status: RequestEntry['status']) => typeof status === 'number' && status < 400;

const Content = () => (
  <Entries
    log={requests}
    text={({ method, address, status }) => `${method} ${address} ${status}`}
    row={({ method, address, status, milliseconds }) => (
      <span className="request">
        <b className={isFine(status) ? 'fine' : 'failed'}>{status}</b>
        <span title={address}>
          {method} {path(address)}
        </span>
        <span className="hint">{milliseconds} ms</span>
      </span>
    )}
  />
);

export const section: Section = {
  title: 'Requests',
  tab: 'reports',
  place: 10,
  Content,
  isOpen: true,
};
