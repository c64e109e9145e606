import type { Cell } from '../cell';
import { useCell } from '../useCell';

export const Switch = ({
  label,
  isOn,
  onChange,
}: {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}) => (
  <label className="switch">
    <input type="checkbox" checked={isOn} onChange={(event) => onChange(event.target.checked)} />
    {label}
  </label>
);

export const CellSwitch = ({ label, cell }: { label: string; cell: Cell<boolean> }) => (
  <Switch label={label} isOn={useCell(cell)} onChange={cell.set} />
);
