export const INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW = 'INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW';

export type PreApprovalChannelType = 'BARCODE' | 'QRCODE' | 'CARD';

/** Makes sure that it is known how much may be spent in shops. */
export const initiateGetPreApprovalSummaryFlow = (channelType: PreApprovalChannelType) =>
  ({ type: INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW, channelType }) as const;
