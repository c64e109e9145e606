/*
 * Moves the phone's clock forward against the computer's. All that is stored is the distance in
 * milliseconds; the time shown is that distance added to the present at each render.
 */
import { ahead } from '../parts/clock';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const minute = 60_000;
/**
 * The steps add up: “1 hour” and then “10 minutes” give 3,600,000 + 600,000 = 4,200,000
 * milliseconds. No step leads back; “Set right” returns to 0.
 */
const steps = [
  { text: '1 minute', time: minute },
  { text: '10 minutes', time: 10 * minute },
  { text: '1 hour', time: 60 * minute },
  { text: '1 day', time: 24 * 60 * minute },
  { text: '2 weeks', time: 14 * 24 * 60 * minute },
];

function Content() {
  const time = useCell(ahead);
  const shown = new Date(Date.now() + time);
  return (
    <>
      <p>
        {shown.toLocaleString('en-GB', { dateStyle: 'full', timeStyle: 'short' })}
        {time === 0 && <span className="hint"> (the computer’s time)</span>}
      </p>
      <fieldset className="row">
        <legend>Forward by</legend>
        {steps.map((step) => (
          <button type="button" key={step.text} onClick={() => ahead.set(ahead.get() + step.time)}>
            {step.text}
          </button>
        ))}
        <button type="button" onClick={() => ahead.set(0)} disabled={time === 0}>
          Set right
        </button>
      </fieldset>
    </>
  );
}

export const section: Section = { title: 'Clock', tab: 'phone', place: 20, Content };
