import { useState } from 'react';
import type { ViewToken } from 'react-native';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { VIEWABILITY_CONFIG } from '../layout';

interface Listeners {
  /** That of the first drawing holds: a list takes no other handler later. */
  onFirstSeen?: (names: string[]) => void;
  onDragged: (names: string[]) => void;
}

/** Which entries of a list were seen, each once, and whether it was dragged. The list takes `listProps`. */
export function useSeenItems<Item>(
  nameOf: (item: Item) => string,
  { onFirstSeen, onDragged }: Listeners,
) {
  const [seen, setSeen] = useState<string[]>([]);
  const [hasScrolled, setHasScrolled] = useState(false);
  const [onViewableItemsChanged] = useState(() => {
    const known = new Set<string>();
    return ({ changed }: { changed: ViewToken<Item>[] }) => {
      const before = known.size;
      for (const { isViewable, item } of changed) if (isViewable) known.add(nameOf(item));
      if (known.size === before) return;
      if (!before) onFirstSeen?.([...known]);
      setSeen([...known]);
    };
  });
  const listProps = useScrollEvents({
    viewabilityConfig: VIEWABILITY_CONFIG,
    onViewableItemsChanged,
    onScrollEndDrag() {
      onDragged(seen);
      setHasScrolled(true);
    },
  });
  return { seen, hasScrolled, listProps };
}
