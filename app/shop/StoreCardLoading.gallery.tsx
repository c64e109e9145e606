/*
 * Shows the store card's placeholder in the gallery, with its style adjustable.
 */
import { show } from '../ui/gallery/exhibit';
import { atomNames } from '../ui/gallery/fields';
import { StoreCardLoading } from './StoreCardLoading';

export const exhibit = show(StoreCardLoading, { style: atomNames() });
