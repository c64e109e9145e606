import { useMemo } from 'react';
import {
  getRecommendedCollection,
  withTopProducts,
} from '../../services/typed/recommendedCollectionsClient';
import { useApiCall } from '../../services/typed/useApiCall';
import { getCollectionDataPreview } from './getCollectionDataPreview';

/** The row and both screens share one reply. Neither list is there before it. */
export function useCollections() {
  const { data: reply, error } = useApiCall(getRecommendedCollection, [], withTopProducts);
  const data = reply?.data;
  const collections = useMemo(() => data && getCollectionDataPreview(data), [data]);
  return { collections, included: data?.included, hasFailed: Boolean(error) };
}
