export const getToast = ({ toast }: StoreState) => toast;
export const getShowToast = ({ toast }: StoreState) => toast.showToast;
