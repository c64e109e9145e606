/*
 * Lays a list out as a grid of two columns and leaves the drawing of each tile to its caller. The
 * shared list settings and the scroll handlers are spread first, so where one of them names the
 * same prop as the grid does, the grid's own value wins.
 */
import type { ReactElement } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { longList } from '../../ui/lists/longList';
import { atoms } from '../../ui/theme/theme';

interface Props<Item> {
  items: readonly Item[];
  renderTile: (item: Item, position: number) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Stores or products in two columns. */
export function TileGrid<Item extends { id: string }>({ items, renderTile, style }: Props<Item>) {
  const scrolling = useScrollEvents({});
  return (
    <FlatList
      {...longList}
      {...scrolling}
      data={items}
      numColumns={2}
      initialNumToRender={4}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => renderTile(item, index)}
      columnWrapperStyle={[atoms.jcsb, atoms.mb3]}
      contentContainerStyle={atoms.ph3}
      style={style}
    />
  );
}
