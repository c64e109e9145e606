import { type ReactNode, useContext, useEffect, useMemo } from 'react';
import { FocusContext, RouteContext } from '../../../base/navigation/contexts';
import type { RouteEntry } from '../../../base/navigation/table';
import { DrawingContext, LevelContext } from './contexts';
import { Placeholder } from './Placeholder';
import { StoreGate } from './StoreGate';
import type { OpenRoute } from './state';

interface SceneProps {
  entry: RouteEntry<object>;
  route: OpenRoute;
  /** The navigator inside the route. */
  children?: ReactNode;
}

/** An open route. While it is covered nothing in it is drawn anew. */
export function Scene({ entry, route, children }: SceneProps) {
  const { course, screens } = useContext(DrawingContext);
  const { front, visible } = useContext(LevelContext);
  const isFocused = useContext(FocusContext) && front === route.id;
  const navigation = course.handle(route);

  useEffect(() => {
    if (isFocused) course.cameInFront(route.id);
  }, [course, route.id, isFocused]);

  const content = useMemo(() => {
    const Screen = screens[entry.screen ?? entry.name];
    const params = entry.hasParamInputs ? route.params : undefined;
    if (!Screen) return children ?? <Placeholder navigation={navigation} />;
    return (
      <Screen {...params} navigation={navigation}>
        {children}
      </Screen>
    );
  }, [screens, entry, route, navigation, children]);

  return (
    <RouteContext value={navigation}>
      <FocusContext value={isFocused}>
        <StoreGate isOpen={visible.includes(route.id)}>{content}</StoreGate>
      </FocusContext>
    </RouteContext>
  );
}
