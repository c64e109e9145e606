/** Ends the creation of a pre-approval. The key stands in where the slice holds no error of its own. */
export class StepFailure extends Error {
  readonly key: string;

  /** `cause` is what the request failed with. */
  constructor(key: string, cause?: unknown) {
    super(key, { cause });
    this.key = key;
  }
}
