declare global {
  interface StoreState {
    idCheck: { lastWorkflow?: string | null };
  }
}

/** The check that ran last, also when it is over. */
export const getLastWorkflow = ({ idCheck }: StoreState) => idCheck.lastWorkflow ?? null;
