/*
 * Shows the log of events and narrows it to one channel on request. The channels are not listed
 * anywhere: they are gathered from the log at each render, so a new one appears with its first
 * event.
 */
import { useState } from 'react';
import { Choice } from '../controls/Choice';
import { Details } from '../controls/Details';
import { Entries } from '../controls/Entries';
import { plainOptions } from '../controls/plainOptions';
import { events } from '../parts/reports';
import type { Section } from '../Section';
import { useLog } from '../useCell';

const all = 'all';

function Content() {
  const [channel, setChannel] = useState(all);
  // The Set drops repeated names and keeps the order of their first events. “all” counts too, so
  // the choice needs a length above 2: with a single channel it would change nothing.
  const channels = [all, ...new Set(useLog(events).map((event) => event.channel))];
  return (
    <>
      {channels.length > 2 && (
        <Choice
          label="Channel"
          options={plainOptions(channels)}
          value={channel}
          onChange={setChannel}
        />
      )}
      <Entries
        log={events}
        text={(event) => `${event.channel} ${event.name}`}
        isShown={(event) => channel === all || event.channel === channel}
        row={(event) => (
          <Details
            title={
              <>
                {event.name} <span className="hint">{event.channel}</span>
              </>
            }
            value={event.properties}
          />
        )}
      />
    </>
  );
}

export const section: Section = { title: 'Events', tab: 'reports', place: 40, Content };
