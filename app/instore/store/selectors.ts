interface Money {
  amount: number;
  currency?: string;
}

declare global {
  interface StoreState {
    preApprovals: {
      preApprovalSummary?: { amount?: Money } | null;
      preApproval?: { amount?: Money } | null;
    };
  }
}

/** What may be spent in shops; nothing until it was asked for. */
export const getAmountToSpend = ({ preApprovals }: StoreState): Money | undefined =>
  preApprovals.preApprovalSummary?.amount ?? preApprovals.preApproval?.amount;
