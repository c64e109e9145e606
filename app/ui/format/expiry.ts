// A card's last month, which the service writes as "2026-07".

/** "07/2026" */
export const longExpiry = (expiry: string) => `${expiry.slice(5, 7)}/${expiry.slice(0, 4)}`;
/** "07/26" */
export const shortExpiry = (expiry: string) => `${expiry.slice(5, 7)}/${expiry.slice(2, 4)}`;
