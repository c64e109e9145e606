const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** "VISA" becomes "Visa". A single letter stays as it is. */
export const sentenceCase = <Text extends string | null | undefined>(text: Text): Text | string =>
  text && text.length > 1 ? capitalised(text) : text;

/** "hello WORLD" becomes "Hello World". */
export const titleCase = (text: string) => text.split(' ').map(capitalised).join(' ');
