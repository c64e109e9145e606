/*
 * Empties the simulated cookies and site data, or fails before touching either.
 */
import { phonePart } from './phonePart';

const { names, isStuck, siteData } = phonePart('cookies');

export async function forgetSites() {
  if (isStuck.get()) throw new Error('The cookies can’t be cleared.');
  names.set([]);
  siteData.set([]);
}
