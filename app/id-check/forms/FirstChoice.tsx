/*
 * Offers a short list of strings in the picker that belongs to the layout and reports the one
 * chosen. It keeps no state, so the choice shows only when the caller passes it back as chosen.
 */
import { TLPicker } from '../../ui/pickers/TLPicker';
import { TLPickerNew } from '../../ui/pickers/TLPickerNew';
import { ChoiceFace } from './ChoiceFace';

interface Props {
  isRedesigned?: boolean;
  choices: readonly string[];
  chosen?: string;
  placeholder: string;
  /** Over the redesign's list. */
  containerTitle?: string;
  onOpen?: () => void;
  onChoose: (choice: string) => void;
}

/** The state or the card's colour, which the rest of a form waits for. */
export function FirstChoice({
  isRedesigned,
  choices,
  chosen,
  placeholder,
  containerTitle,
  onOpen,
  onChoose,
}: Props) {
  const items = choices.map((label) => ({ label, value: label }));
  // An empty string counts as no choice, just as undefined does, and shows the placeholder in
  // grey.
  const label = chosen || placeholder;
  const picker = {
    items,
    selectedItem: items.find(({ value }) => value === chosen),
    onFocus: onOpen,
    // Label and value are the same string in each item, so the label can be handed on and later
    // compared with chosen.
    onItemSelected: ({ label }: { label: string }) => onChoose(label),
    accessibilityLabel: label,
    renderInput: () => <ChoiceFace isRedesigned={isRedesigned} label={label} isGreyed={!chosen} />,
  };
  return isRedesigned ? (
    <TLPickerNew {...picker} containerTitle={containerTitle} />
  ) : (
    <TLPicker {...picker} />
  );
}
