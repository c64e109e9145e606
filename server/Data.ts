/** Makes a part of the data as it is at the start. The function itself names the part. */
type Seed<Part> = (data: Data) => Part;

/** All that a running service keeps, in memory. Every part begins when it is first asked for. */
export class Data {
  private parts = new Map<Seed<unknown>, unknown>();

  get<Part>(seed: Seed<Part>): Part {
    if (!this.parts.has(seed)) this.parts.set(seed, seed(this));
    return this.parts.get(seed) as Part;
  }

  /** Back to the start, but for the parts named. */
  reset(...kept: Seed<unknown>[]) {
    for (const seed of this.parts.keys()) if (!kept.includes(seed)) this.parts.delete(seed);
  }
}
