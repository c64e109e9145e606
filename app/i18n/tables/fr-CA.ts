export const frCA = {};
