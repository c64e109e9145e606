import type { ReceiptPhoto } from './records';

// Each of these three is also the reason's detail, as the service knows it.
export const NOT_RECEIVED_GOODS = 'NOT_RECEIVED_GOODS';
export const OUT_OF_STOCK = 'OUT_OF_STOCK';
export const MERCHANT_CANCELLED = 'MERCHANT_CANCELLED';

export const SELECT_PHOTO_RESPONSE = 'SELECT_PHOTO_RESPONSE';
export const REMOVE_PHOTO_ITEM = 'REMOVE_PHOTO_ITEM';
export const CLEAR_PHOTO_SELECTION = 'CLEAR_PHOTO_SELECTION';
export const DESCRIBE_PROBLEM_TEXT = 'DESCRIBE_PROBLEM_TEXT';
export const REPORT_PROBLEM_REQUEST = 'REPORT_PROBLEM_REQUEST';
export const REPORT_PROBLEM_SUCCESS = 'REPORT_PROBLEM_SUCCESS';
export const REPORT_PROBLEM_FAILURE = 'REPORT_PROBLEM_FAILURE';

export const notReceivedGoods = () => ({ type: NOT_RECEIVED_GOODS }) as const;
export const outOfStock = () => ({ type: OUT_OF_STOCK }) as const;
export const merchantCancelled = () => ({ type: MERCHANT_CANCELLED }) as const;
export const addPhotos = (data: readonly ReceiptPhoto[]) =>
  ({ type: SELECT_PHOTO_RESPONSE, data }) as const;
/** By its place in the list, from 0. */
export const removePhoto = (data: number) => ({ type: REMOVE_PHOTO_ITEM, data }) as const;
export const clearPhotoSelection = () => ({ type: CLEAR_PHOTO_SELECTION }) as const;
export const describeProblem = (data: string) => ({ type: DESCRIBE_PROBLEM_TEXT, data }) as const;
export const reportProblem = (orderId: string) =>
  ({ type: REPORT_PROBLEM_REQUEST, orderId }) as const;

export type ReportProblemAction = ReturnType<
  | typeof notReceivedGoods
  | typeof outOfStock
  | typeof merchantCancelled
  | typeof addPhotos
  | typeof removePhoto
  | typeof clearPhotoSelection
  | typeof describeProblem
>;
