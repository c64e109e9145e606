/** Groups the digits for reading: "049 157 0006". */
export const formatMobileNumber = (text?: string | null) =>
  (text ?? '').replace(/\D/g, '').replace(/^(\d{3})(\d{3})(\d{3,})$/, '$1 $2 $3');
