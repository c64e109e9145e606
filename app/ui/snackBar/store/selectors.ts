/**
 * Reads the snack bar on show, null when there is none.
 */
export const getCurrentSnackBar = ({ snackBar }: StoreState) => snackBar.currentSnackBar;
