/*
 * Shows a single store by giving the shared collection page a list of one. The route carries only
 * the store's id, and the record is looked up in the state, so a change to it there is drawn here
 * too.
 */
import { useSelector } from 'react-redux';
import type { NavigationHandle, ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { handleOfferPress } from '../handleOfferPress';
import type { StoreRecord } from '../store/records';
import { getStoreItems } from '../store/selectors';
import { StoreCollection } from '../store-list/StoreCollection';

declare global {
  interface RouteParameters {
    storeDetailModal: {
      selectedStore: Pick<StoreRecord, 'id'>;
      context?: string;
      backText?: string;
      /** Unless it returns something, the page goes back afterwards. */
      backAction?: (navigation: Pick<NavigationHandle, 'dismiss'>) => unknown;
    };
  }
}

/**
 * Only null or undefined from `backAction` leads on to `goBack`. Even `false` counts as an answer
 * and keeps the page from going back.
 */
export function StoreDetail({
  selectedStore,
  context,
  backAction,
  navigation,
}: ScreenProps<'storeDetailModal'>) {
  // An id that is not in the state gives undefined, which becomes an empty list below.
  const store = useSelector((state: StoreState) => getStoreItems(state)[selectedStore.id]);
  return (
    <StoreCollection
      stores={store ? [store] : []}
      context={context}
      titleText={t('stores.detail.title')}
      backText={t('stores.detail.back')}
      backAction={() => backAction?.(navigation) ?? navigation.goBack()}
      onOfferPress={(offering) => handleOfferPress(navigation, offering)}
    />
  );
}
