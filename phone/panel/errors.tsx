/*
 * Shows the log of errors. A row has the message as its title, marked when the error was fatal,
 * and the details inside; the message alone serves as the entry's text.
 */
import { Details } from '../controls/Details';
import { Entries } from '../controls/Entries';
import { errors } from '../parts/reports';
import type { Section } from '../Section';

const Content = () => (
  <Entries
    log={errors}
    text={({ message }) => message}
    row={({ message, isFatal, details }) => (
      <Details
        title={
          <>
            {isFatal && <b className="failed">fatal</b>} {message}
          </>
        }
        value={details}
      />
    )}
  />
);

export const section: Section = {
  title: 'Errors',
  tab: 'reports',
  place: 20,
  Content,
  isOpen: true,
};
