declare global {
  interface StoreState {
    register: { crpEnabled?: boolean };
  }
}

/** The credit-reporting policy is part of what this consumer agrees to. */
export const getCRPEnabled = ({ register }: StoreState) => register.crpEnabled ?? false;
