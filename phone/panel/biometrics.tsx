/*
 * Plays the owner's part at the sensor. While the app awaits a touch, Waiting shows a button for
 * each possible answer and sends the pressed one to the biometrics part; otherwise it renders
 * nothing. The wording follows the device: a phone with a notch asks for a face, another for a
 * finger.
 */
import { CellSwitch } from '../controls/Switch';
import { isAwaited, isEnrolled, type Touch, touched } from '../parts/biometrics';
import type { Section } from '../Section';
import { useCell } from '../useCell';
import { useDevice } from '../useDevice';

const usePart = () => (useDevice().hasNotch ? 'face' : 'finger');

function Waiting() {
  const part = usePart();
  if (!useCell(isAwaited)) return null;
  // The Record type makes the compiler ask for a label when Touch gets a new member, and the
  // buttons follow the order written here.
  const touches: Record<Touch, string> = {
    known: `Known ${part}`,
    unknown: `Another ${part}`,
    cancel: 'Cancel',
    error: 'Sensor error',
  };
  return (
    <div className="section waits row">
      <p>The phone waits for a {part}.</p>
      {(Object.keys(touches) as Touch[]).map((touch) => (
        <button type="button" key={touch} onClick={() => touched.send(touch)}>
          {touches[touch]}
        </button>
      ))}
    </div>
  );
}

const Content = () => (
  <CellSwitch label={`The phone knows its owner’s ${usePart()}`} cell={isEnrolled} />
);

export const section: Section = {
  title: 'Fingerprint and face',
  tab: 'phone',
  place: 15,
  Content,
  isOpen: true,
  Waiting,
};
