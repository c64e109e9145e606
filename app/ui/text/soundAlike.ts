/** "firstName" is heard as "First name". */
export const soundAlike = (...texts: (string | undefined)[]) =>
  new Set(texts.map((text) => text?.toLowerCase().replace(/[^\p{L}\d]/gu, ''))).size === 1;
