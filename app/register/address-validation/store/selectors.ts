/** The line that was refused last, and why. */
export const getAddressRefusal = ({ address }: StoreState) => address;
