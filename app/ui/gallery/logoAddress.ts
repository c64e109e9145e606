import { phonePart } from '../../platform/phonePart';

/** A shop's logo of the local service. */
export const logoAddress = `${phonePart('host').build.get().service}demo/images/logo.png`;
