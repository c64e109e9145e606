import { cell } from '../cell';

/** How the services that recognise a phone behave. */
export const behaviour = cell<'answers' | 'answers empty' | 'never answers'>('answers');
