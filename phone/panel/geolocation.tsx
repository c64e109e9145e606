import { Choice, Select } from '../controls/Choice';
import { languages } from '../parts/device';
import {
  type Permission,
  permission,
  place,
  placesOf,
  type Reception,
  reception,
} from '../parts/geolocation';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const permissions: { value: Permission; text: string }[] = [
  { value: 'allowed', text: 'Allowed' },
  { value: 'not asked yet', text: 'Not asked yet' },
  { value: 'refused', text: 'Refused' },
];
const receptions: { value: Reception; text: string }[] = [
  { value: 'good', text: 'At once' },
  { value: 'slow fix', text: 'Slow fix' },
  { value: 'no fix', text: 'No fix' },
];

function Content() {
  const places = placesOf(useCell(languages)).map(({ name }, at) => ({
    value: String(at),
    text: name,
  }));
  return (
    <>
      <Select
        label="The phone stands in"
        options={places}
        value={String(useCell(place))}
        onChange={(at) => place.set(Number(at))}
      />
      <Choice
        label="Location permission"
        options={permissions}
        value={useCell(permission)}
        onChange={permission.set}
      />
      <Choice
        label="The position comes"
        options={receptions}
        value={useCell(reception)}
        onChange={reception.set}
      />
    </>
  );
}

export const section: Section = { title: 'Location', tab: 'phone', place: 17, Content };
