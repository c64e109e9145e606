export const getToast = ({ toast }: StoreState) => toast;
export const getShowToast = ({ toast }: StoreState) => toast.showToast;
/** What a toast covers until it is closed. One that goes by itself needs no room. */
export const getRoomForToast = ({ toast }: StoreState) =>
  toast.showToast && toast.pressToDismiss ? toast.height : 0;
