declare global {
  interface StoreState {
    refunds: { orphaned?: { refunds?: readonly unknown[] } };
  }
}

/** Refunds wait to be matched to an order. */
export const getShouldShowOrphanRefunds = ({ refunds }: StoreState) =>
  (refunds.orphaned?.refunds?.length ?? 0) > 0;
