/** No answer told what became of a change, and nor did the reading after it. */
export class NobodyKnowsYet extends Error {
  override name = 'NobodyKnowsYet';
}
