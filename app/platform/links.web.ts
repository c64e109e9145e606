/*
 * Takes any address with a scheme, such as `tel:`, as one that can be opened.
 */
import { phonePart } from './phonePart';

export const canOpenUrl = async (url: string): Promise<boolean> => /^[a-z][a-z0-9+.-]*:/i.test(url);
export const openUrl = async (url: string): Promise<void> => phonePart('links').openOutside(url);
