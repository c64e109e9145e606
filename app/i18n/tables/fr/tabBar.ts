export const tabBar = {
  shop: 'Magasiner',
  orders: 'Commandes',
  inStore: 'En magasin',
  card: 'Carte',
  profile: 'Profil',
  rewards: 'Récompenses',
};
