/** Phones type a curly apostrophe, the service takes the straight one. For every name that goes out. */
export const nameAsSent = (typed: string) => typed.replaceAll('’', "'");
