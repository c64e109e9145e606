import { CellSwitch } from '../controls/Switch';
import { isAwaited, isEnrolled, type Touch, touched } from '../parts/biometrics';
import { chosen, devices } from '../parts/device';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  const part = devices[useCell(chosen)].hasNotch ? 'face' : 'finger';
  const isAsked = useCell(isAwaited);
  const touches: Record<Touch, string> = {
    known: `Known ${part}`,
    unknown: `Another ${part}`,
    cancel: 'Cancel',
    error: 'Sensor error',
  };
  return (
    <>
      <p className="hint" aria-live="polite">
        {isAsked ? `The phone waits for a ${part}.` : `Nobody asks for a ${part}.`}
      </p>
      <div className="row">
        {(Object.keys(touches) as Touch[]).map((touch) => (
          <button type="button" key={touch} onClick={() => touched.send(touch)} disabled={!isAsked}>
            {touches[touch]}
          </button>
        ))}
      </div>
      <CellSwitch label={`The phone knows its owner’s ${part}`} cell={isEnrolled} />
    </>
  );
}

export const section: Section = {
  title: 'Fingerprint and face',
  column: 'settings',
  place: 15,
  Content,
  isOpen: true,
};
