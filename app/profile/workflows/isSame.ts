type Text = string | null | undefined;

// Whether the service holds what was sent to it. It writes some of that in its own way.

/** Of a line of an address: capitals, spaces and punctuation don't count, but unit 1/23 is not unit 12/3. */
export const isSameLine = (held: Text, sent: Text) => plain(held) === plain(sent);
const plain = (text: Text) => text?.replace(/(?!\/)[\s\p{P}]/gu, '').toLowerCase() ?? '';

/** Of a name: a hyphen too many is a typing error that the identity check stumbles over. */
export const isSameName = (held: Text, sent: Text) => inOneWay(held) === inOneWay(sent);
const inOneWay = (name: Text) => name?.trim().replace(/\s+/g, ' ').toLowerCase() ?? '';

/** Of a phone number, with or without the country's code: "+61 491 570 006" is "0491 570 006". */
export function isSameNumber(held: Text, sent: Text) {
  const [one, other] = [dialled(held), dialled(sent)];
  return Boolean(one && other) && (one.endsWith(other) || other.endsWith(one));
}
const dialled = (number: Text) => number?.replace(/\D/g, '').replace(/^0+/, '') ?? '';
