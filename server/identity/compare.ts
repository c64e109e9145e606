/*
 * Compares what somebody typed or has in their profile with what the records hold. Text goes
 * through one normalising step first, while dates are compared as strings.
 */
import type { Profile } from '../Account';

// Records don't mind capitals or spaces.

const plain = (text?: string | null) => (text ?? '').trim().replace(/\s+/g, ' ').toLowerCase();

/**
 * Null, undefined and blank text count as the same, so a middle name missing on both sides agrees.
 */
export const isSame = (one?: string | null, other?: string | null) => plain(one) === plain(other);

/**
 * Takes days written year first: "2031-08-01" and "2031-08-31" both give "2031-08".
 */
export const isSameMonth = (one: string, other: string) => one.slice(0, 7) === other.slice(0, 7);

interface Named {
  name: { givenNames: string; otherGivenNames?: string | null; surname: string };
  dob: string;
}

export const isSamePerson = (one: Named, other: Named) =>
  one.dob === other.dob &&
  (['givenNames', 'otherGivenNames', 'surname'] as const).every((part) =>
    isSame(one.name[part], other.name[part]),
  );

/**
 * Only these three parts decide; a difference elsewhere in the address doesn't count.
 */
export const isSameAddress = (one: Profile, other: Profile) =>
  (['line1', 'suburb', 'postcode'] as const).every((part) =>
    isSame(one.address[part], other.address[part]),
  );

/** A card has room for the middle names, or for their initial. */
export const isNameOnCard = (
  typed: string,
  { givenNames, otherGivenNames, surname }: Profile['name'],
) =>
  [otherGivenNames, otherGivenNames.charAt(0)].some((middle) =>
    isSame(typed, `${givenNames} ${middle} ${surname}`),
  );
