/*
 * Sets how the phone answers when the app wants the camera, and whether card verification is
 * supported. Both controls write straight into cells of the phone's parts, so nothing is kept here
 * and the panel shows changes made elsewhere too.
 */
import { Choice } from '../controls/Choice';
import { CellSwitch } from '../controls/Switch';
import { answer } from '../parts/cameraPermission';
import { isVerificationUnsupported } from '../parts/cardScanner';
import type { Section } from '../Section';
import { useCell } from '../useCell';

/**
 * The values are the very ones the cell holds; “as const” keeps them literal, so that a misspelt
 * one does not compile.
 */
const answers = [
  { value: 'notAsked', text: 'Not asked yet' },
  { value: 'allowed', text: 'Allowed' },
  { value: 'refused', text: 'Refused' },
] as const;

const Content = () => (
  <>
    <Choice
      label="Android’s camera permission"
      options={answers}
      value={useCell(answer)}
      onChange={answer.set}
    />
    <CellSwitch label="Card verification is not supported" cell={isVerificationUnsupported} />
    <p className="hint">The flag “bouncer-card-ocr” makes the card forms scan with it.</p>
  </>
);

export const section: Section = {
  title: 'Camera and card scanner',
  tab: 'phone',
  place: 17,
  Content,
};
