export const getToast = ({ toast }: StoreState) => toast;
export const getShowToast = ({ toast }: StoreState) => toast.showToast;
/** Others go by themselves. */
export const getToastStays = ({ toast }: StoreState) =>
  toast.pressToDismiss || Boolean(toast.textToDismiss);
/** What a toast covers until it is closed. One that goes by itself needs no room. */
export const getRoomForToast = (state: StoreState) =>
  getShowToast(state) && getToastStays(state) ? state.toast.height : 0;
