// Calls of the programme that overlap.

type Call<Context extends unknown[], Args extends unknown[], Reply> = (
  ...context: Context
) => (...args: Args) => Reply;

let answeredChanges = 0;

/** Marks a change of the membership or the offers, for `upToDate`. */
export const changing =
  <Context extends unknown[], Args extends unknown[], Reply>(
    send: Call<Context, Args, Reply>,
  ): Call<Context, Args, Reply> =>
  (...context) =>
  (...args) => {
    const change = async () => {
      try {
        return await send(...context)(...args);
      } finally {
        answeredChanges++;
      }
    };
    return change() as Reply;
  };

/** A reading in the course of which a change was answered may tell what was true before: it is made again. */
export const upToDate =
  <Context extends unknown[], Args extends unknown[], Reply>(
    read: Call<Context, Args, Reply>,
  ): Call<Context, Args, Reply> =>
  (...context) =>
  (...args) => {
    const readLatest = async (): Promise<unknown> => {
      const before = answeredChanges;
      const reply = await read(...context)(...args);
      return before === answeredChanges ? reply : readLatest();
    };
    return readLatest() as Reply;
  };
