/*
 * Supplies the data that `SampleCard` draws: a licence for each Australian state or territory and
 * for New Zealand, and one Medicare card. The licences share a builder and differ in colours,
 * sample number and the row where that number stands. The Medicare card is written out in full,
 * since its layout has nothing in common with them.
 */
import type { ComponentProps } from 'react';
import type { Printed, SampleCard } from './SampleCard';

type Card = ComponentProps<typeof SampleCard>;

/**
 * Baselines of the three lines, 42 units apart.
 */
const rows = [82, 124, 166];

/** The number stands in this row, name and birth date in the other two. */
function licence(
  issuer: string,
  band: string,
  number: string,
  row: number,
  ...more: Printed[]
): Card {
  const lines: Omit<Printed, 'x' | 'y'>[] = [
    { caption: 'Name', value: 'Sam Sample' },
    { caption: 'Date of birth', value: '01 JAN 1990' },
  ];
  // Inserting moves the later lines down. Row 1, as for New South Wales, gives name at 82, number
  // at 124 and birth date at 166; row 2 puts the number last.
  lines.splice(row, 0, { caption: 'Licence no.', value: number, ringed: 104 });
  return {
    title: `Driver licence · ${issuer}`,
    band,
    paper: '#f1f0e8',
    hasPortrait: true,
    printed: [...lines.map((line, place) => ({ ...line, x: 116, y: rows[place] ?? 0 })), ...more],
  };
}

/**
 * Keyed by state code, or NZ. The type is partial, so a lookup may give undefined. New Zealand's
 * extra line shares the bottom row with the number: the first ring ends at 214 and the second
 * starts at 226.
 */
export const sampleLicences: Partial<Record<string, Card>> = {
  NSW: licence('New South Wales', '#2d5d8f', '12345678', 1),
  QLD: licence('Queensland', '#7d2a43', '123456789', 0),
  SA: licence('South Australia', '#a63d2f', 'A12345', 0),
  TAS: licence('Tasmania', '#2f6b52', 'A123456', 0),
  VIC: licence('Victoria', '#25356e', '1234567890', 0),
  WA: licence('Western Australia', '#8a6a14', '1234567', 0),
  NT: licence('Northern Territory', '#a85a22', '1234567890', 2),
  ACT: licence('Australian Capital Territory', '#4a4f94', '1234567890', 2),
  NZ: licence('New Zealand', '#26282b', 'AB123456', 2, {
    caption: '5b. Version',
    value: '123',
    x: 232,
    y: 166,
    ringed: 70,
  }),
};

/**
 * Without `hasPortrait` the left side is free for the reference number.
 */
export const sampleMedicareCard: Card = {
  title: 'Medicare',
  band: '#2f7d4f',
  paper: '#dff0dc',
  printed: [
    { caption: 'Medicare number', value: '1234 56789 0', x: 108, y: 82, ringed: 116 },
    { caption: 'Reference', value: '1', x: 22, y: 128, ringed: 60 },
    { caption: 'Full name', value: 'SAM A SAMPLE', x: 92, y: 128, ringed: 124 },
    { caption: 'Valid to', value: '08/2030', x: 232, y: 178, ringed: 76 },
  ],
};
