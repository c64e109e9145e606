/*
 * Shows what the app does to the screen and the vibration motor, and lets the owner turn the phone
 * or make the magic tap. Brightness and count are just read here; the orientation is a lasting
 * state, while the tap is a single signal.
 */
import { Choice } from '../controls/Choice';
import { magicTap } from '../parts/accessibility';
import { brightnessOfApp, orientation } from '../parts/display';
import { count } from '../parts/vibration';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const ways = [
  { value: 'PORTRAIT', text: 'upright' },
  { value: 'LANDSCAPE-LEFT', text: 'turned left' },
  { value: 'LANDSCAPE-RIGHT', text: 'turned right' },
] as const;

function Content() {
  // Null means that the app has set nothing. It is compared strictly because 0 is a brightness too
  // and has to read “0 %”; 0.5 reads “50 %”.
  const brightness = useCell(brightnessOfApp);
  return (
    <>
      <p className="hint">
        Brightness:{' '}
        {brightness === null ? 'as its owner has set it' : `${brightness * 100} %, set by the app`}.
        Vibrations so far: {useCell(count)}.
      </p>
      <Choice
        label="For the barcode sheet the phone is"
        options={ways}
        value={useCell(orientation)}
        onChange={orientation.set}
      />
      <div className="row">
        <button type="button" onClick={() => magicTap.send()}>
          Magic tap
        </button>
        <span className="hint">A screen reader’s double tap with two fingers</span>
      </div>
    </>
  );
}

export const section: Section = {
  title: 'Display and vibration',
  tab: 'phone',
  place: 45,
  Content,
};
