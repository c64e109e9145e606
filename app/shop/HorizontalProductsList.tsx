/*
 * Lays out products as a sideways strip of cards, passing each card its index as position along
 * with the category it is shown under. The shared list and scroll settings are spread first, so
 * the props written after them win.
 */
import { memo } from 'react';
import { FlatList } from 'react-native';
import { useScrollEvents } from '../platform/useScrollEvents';
import { longList } from '../ui/lists/longList';
import { atoms } from '../ui/theme/theme';
import { ProductCard } from './ProductCard';
import type { ProductRecord } from './store/records';

interface Props {
  products?: readonly ProductRecord[];
  categoryName?: string;
  categoryId?: string;
}

export const HorizontalProductsList = memo(function HorizontalProductsList({
  products = [],
  categoryName = '',
  categoryId = '',
}: Props) {
  const scrolling = useScrollEvents({ horizontal: true });
  // An empty strip still renders the list, but without the bottom margin, since the length check
  // then yields false as its style.
  return (
    <FlatList
      {...scrolling}
      {...longList}
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <ProductCard
          product={item}
          position={index}
          categoryName={categoryName}
          categoryId={categoryId}
          style={atoms.mr3}
        />
      )}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      style={products.length > 0 && atoms.mb3}
      contentContainerStyle={atoms.pl3}
    />
  );
});
