const runsOf = (digits: string) =>
  Array.from({ length: digits.length - 3 }, (_, start) => digits.slice(start, start + 4));

/** What a thief tries first. */
export const weakPinList: readonly string[] = [
  ...Array.from('0123456789', (digit) => digit.repeat(4)),
  ...runsOf('01234567890'),
  ...runsOf('09876543210'),
  ...['1212', '1004', '6969', '2000', '2015'],
];
