import type { FavoriteRecord, FavoritesMap, FavoriteType } from '../../favourites/store/records';
import type { FailureAction } from '../../services/errorHelpers';
import type { DirectoryDocument } from './documents';
import type { CategoryRecord, ProductRecord } from './records';
import type { Numbered } from './requestNumbers';

/** What the actions that the shops' slices take may carry. */
export interface ShopAction extends FailureAction, Numbered {
  data?: DirectoryDocument;
  category?: CategoryRecord;
  /** As they were when the answer came. */
  favorites?: FavoritesMap;
  pagination?: boolean;
  autocomplete?: boolean;
  /** The text of a search. */
  query?: string;
  /** With which a list was asked for. */
  filters?: readonly string[];
  sort?: string;

  tab?: string;
  tabName?: string;
  filter?: string;
  order?: string;

  favorite?: FavoriteRecord;
  payload?: FavoriteWish;
  addFavoriteRequestPayload?: FavoriteWish;
}

interface FavoriteWish {
  id: string;
  type: FavoriteType;
  entity?: ProductRecord;
  favorite?: FavoriteRecord;
}
