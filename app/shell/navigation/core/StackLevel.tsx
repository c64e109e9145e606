import { StackView } from '@react-navigation/stack';
import { type ComponentType, useContext, useState } from 'react';
import type { StackOptions, StackTable } from '../../../base/navigation/table';
import { isIOS } from '../../../base/platformHelpers';
import { endTouches } from '../../../platform/endTouches';
import { DrawingContext, LevelContext } from './contexts';
import type { Level } from './state';
import { type Descriptor, type Draw, useDescriptors } from './useDescriptors';

/** What the library's view uses of the much larger objects that its own navigators make. */
const Cards = StackView as unknown as ComponentType<{
  state: {
    index: number;
    routes: Descriptor<StackOptions>['route'][];
    routeNames: string[];
    preloadedRoutes: [];
  };
  descriptors: Record<string, Descriptor<StackOptions>>;
  navigation: { emit(event: { type: string }): void; dispatch(pop: { source?: string }): void };
  direction: 'ltr';
}>;

/** Where the library would look at the host, the browser shows what a phone does. */
const complete = (options: StackOptions): StackOptions => ({
  animation: 'default',
  gestureEnabled: isIOS && options.animation !== 'none',
  headerMode: 'screen',
  cardOverlayEnabled: false,
  // A screen reader would find a heading that says nothing.
  ...(options.title === '' && { headerTitle: () => null }),
  ...options,
  // In the browser a card would grow with its content, past the screen.
  cardStyle: [{ flex: 1, overflow: 'hidden' }, options.cardStyle],
});

export function StackLevel(props: { table: StackTable; level: Level; draw: Draw }) {
  const { table, level, draw } = props;
  const { course } = useContext(DrawingContext);
  const [isSwiping, setSwiping] = useState(false);
  const cards = useDescriptors(table, level, draw, complete);

  let seen = 1;
  while (cards.at(-seen)?.options.presentation === 'transparentModal') seen++;
  const visible = cards.slice(isSwiping ? -seen - 1 : -seen).map(({ id }) => id);

  return (
    <LevelContext value={{ front: cards.at(-1)?.id, visible }}>
      <Cards
        direction="ltr"
        state={{
          index: cards.length - 1,
          routes: cards.map(({ route }) => route),
          routeNames: table.routes.map(({ name }) => name),
          preloadedRoutes: [],
        }}
        descriptors={Object.fromEntries(cards.map((card) => [card.route.key, card]))}
        navigation={{
          emit({ type }) {
            if (type === 'gestureStart') endTouches();
            if (type.startsWith('gesture')) setSwiping(type === 'gestureStart');
          },
          // The view asks for this after a swipe.
          dispatch({ source }) {
            const swiped = cards.find(({ route }) => route.key === source);
            if (swiped) course.swipeAway(swiped.id);
          },
        }}
      />
    </LevelContext>
  );
}
