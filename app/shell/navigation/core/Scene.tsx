import { type ReactNode, useContext, useEffect, useMemo } from 'react';
import { FocusContext, RouteContext } from '../../../base/navigation/contexts';
import type { RouteEntry } from '../../../base/navigation/table';
import { TLErrorBoundary } from '../../../ui/errors/TLErrorBoundary';
import { DrawingContext, LevelContext } from './contexts';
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
  const { course, screens, Awaited } = useContext(DrawingContext);
  const { front, visible } = useContext(LevelContext);
  const isFocused = useContext(FocusContext) && front === route.id;
  const navigation = course.handle(route);

  useEffect(() => {
    if (isFocused) course.cameInFront(route.id);
  }, [course, route.id, isFocused]);

  // A navigator never waits for the screen round it: those that the app begins with have none.
  const Screen = screens[entry.screen ?? entry.name] ?? (children ? undefined : Awaited);
  const content = useMemo(() => {
    const params = entry.hasParamInputs ? route.params : undefined;
    if (!Screen) return children;
    return (
      <TLErrorBoundary
        resetKey={route.params}
        onBack={course.canLeave(route.id) ? navigation.goBack : undefined}
      >
        <Screen {...params} navigation={navigation}>
          {children}
        </Screen>
      </TLErrorBoundary>
    );
  }, [Screen, course, entry, route, navigation, children]);

  return (
    <RouteContext value={navigation}>
      <FocusContext value={isFocused}>
        <StoreGate isOpen={visible.includes(route.id)}>{content}</StoreGate>
      </FocusContext>
    </RouteContext>
  );
}
