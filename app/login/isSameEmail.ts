/** The service keeps an address in small letters; typed ones may have capitals, and a blank that the keyboard added. */
export const isSameEmail = (one?: string | null, other?: string | null) =>
  one?.trim().toLowerCase() === other?.trim().toLowerCase();
