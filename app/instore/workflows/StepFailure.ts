/** Ends the creation of a pre-approval. The key stands in where the slice holds no error of its own. */
export class StepFailure extends Error {
  readonly key: string;

  constructor(key: string) {
    super(key);
    this.key = key;
  }
}
