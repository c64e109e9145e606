export const SCAN_QR_CODE_FLOW = 'qrCode/SCAN_QR_CODE_FLOW';
export const QR_CODE_SCANNED = 'qrCode/QR_CODE_SCANNED';
export const ACQUIRE_QR_CODE_REQUEST = 'qrCode/ACQUIRE_QR_CODE_REQUEST';
export const ACQUIRE_QR_CODE_SUCCESS = 'qrCode/ACQUIRE_QR_CODE_SUCCESS';
export const ACQUIRE_QR_CODE_FAILURE = 'qrCode/ACQUIRE_QR_CODE_FAILURE';
export const AUTHORISE_QR_CODE_REQUEST = 'qrCode/AUTHORISE_QR_CODE_REQUEST';
export const AUTHORISE_QR_CODE_SUCCESS = 'qrCode/AUTHORISE_QR_CODE_SUCCESS';
export const AUTHORISE_QR_CODE_FAILURE = 'qrCode/AUTHORISE_QR_CODE_FAILURE';
export const CANCEL_QR_CODE_SUCCESS = 'qrCode/CANCEL_QR_CODE_SUCCESS';
export const CANCEL_QR_CODE_FAILURE = 'qrCode/CANCEL_QR_CODE_FAILURE';

export const scanQrCodeFlow = () => ({ type: SCAN_QR_CODE_FLOW }) as const;
export const qrCodeScanned = (qrCode: string) => ({ type: QR_CODE_SCANNED, qrCode }) as const;
export const authoriseQrCodePayment = () => ({ type: AUTHORISE_QR_CODE_REQUEST }) as const;
