/** What has no French text shows in English. */
export const fr = {};
