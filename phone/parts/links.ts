import { log } from '../cell';

/** Addresses that the app gave to the phone to open outside. */
export const opened = log<string>();
