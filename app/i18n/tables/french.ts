import { fr } from './fr/fr';
import { frCA } from './fr-CA';

export const french = { fr, 'fr-CA': frCA };
