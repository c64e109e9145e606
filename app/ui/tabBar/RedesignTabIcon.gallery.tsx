import { show } from '../gallery/exhibit';
import { atomNames, oneOf } from '../gallery/fields';
import { tabNames } from '../gallery/tabNames';
import { RedesignTabIcon } from './RedesignTabIcon';

export const exhibit = show(RedesignTabIcon, { name: oneOf(tabNames), style: atomNames('h2') });
