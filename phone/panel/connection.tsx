/*
 * Switches the phone between three kinds of connection. A choice replaces the whole network state
 * with the ready one of that name.
 */
import { Choice } from '../controls/Choice';
import { connections, state } from '../parts/network';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const options = [
  { value: 'wifi', text: 'Wi-Fi' },
  { value: 'cellular', text: 'Cellular' },
  { value: 'offline', text: 'Offline' },
] as const;

function Content() {
  // The state calls a missing connection “none”, the choice calls it “offline”, so the name is
  // translated for display.
  const { type } = useCell(state);
  return (
    <Choice
      label="The phone is on"
      options={options}
      value={type === 'none' ? 'offline' : type}
      onChange={(name) => state.set(connections[name])}
    />
  );
}

export const section: Section = {
  title: 'Connection',
  tab: 'phone',
  place: 40,
  Content,
  isOpen: true,
};
