/** How long tests wait for what must come, in milliseconds: enough for machines that are slow and busy. */
export const patience = 30_000;
