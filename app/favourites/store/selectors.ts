declare global {
  interface StoreState {
    favorites: { isFavoritesInBudgetingMode?: boolean };
  }
}

export const getIsFavoritesInBudgetingMode = ({ favorites }: StoreState) =>
  favorites.isFavoritesInBudgetingMode ?? false;
