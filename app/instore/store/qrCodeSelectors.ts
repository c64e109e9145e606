export const getIsPosting = ({ qrCode }: StoreState) => qrCode.isPosting;
export const getQrCodeOrder = ({ qrCode }: StoreState) => qrCode.order;
export const getQrCodeRepaymentContract = ({ qrCode }: StoreState) => qrCode.repaymentContract;
export const getQrCodeOrderToken = ({ qrCode }: StoreState) => qrCode.order?.token ?? null;
export const getErrorMessage = ({ qrCode }: StoreState) => qrCode.errorMessage;
export const getMerchantName = ({ qrCode }: StoreState) => qrCode.order?.merchantInfo?.name ?? null;
export const getOrderTotal = ({ qrCode }: StoreState) =>
  Number(qrCode.order?.orderAmount?.amount ?? 0);
export const getPaymentDueToday = ({ qrCode }: StoreState) =>
  Number(qrCode.repaymentContract?.amountDueToday?.amount ?? 0);
