import { phonePart } from './phonePart';

const { names, isStuck } = phonePart('cookies');

export async function clearCookies() {
  if (isStuck.get()) throw new Error('The cookies can’t be cleared.');
  names.set([]);
}
