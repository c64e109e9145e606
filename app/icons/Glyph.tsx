import { LineIcon } from './free/LineIcon';
import type { IconProps } from './IconProps';

const outlines = {
  check: 'M4.5 12.5l5 5L19.5 7',
  'chevron-down': 'M5 8.5l7 7 7-7',
  'chevron-left': 'M15.5 5l-7 7 7 7',
  'chevron-right': 'M8.5 5l7 7-7 7',
  close: 'M5.5 5.5l13 13M18.5 5.5l-13 13',
  minus: 'M5 12h14',
};

interface Props extends IconProps {
  name: keyof typeof outlines;
}

/** The small signs inside rows, boxes and fields. */
export const Glyph = ({ name, ...icon }: Props) => (
  <LineIcon {...icon} weight={2.5} d={outlines[name]} />
);
