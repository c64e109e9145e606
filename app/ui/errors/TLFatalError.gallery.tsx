import { show } from '../gallery/exhibit';
import { TLFatalError } from './TLFatalError';

export const exhibit = show(TLFatalError, {}, { place: 'page' });
