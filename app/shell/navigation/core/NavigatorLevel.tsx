import { useContext } from 'react';
import { BACK } from '../../../base/navigation/records';
import type { NavigatorTable } from '../../../base/navigation/table';
import { TLErrorBoundary } from '../../../ui/errors/TLErrorBoundary';
import { DrawingContext, LevelContext } from './contexts';
import { Scene } from './Scene';
import { StackLevel } from './StackLevel';
import { isNavigator, type Level } from './state';
import { TabsLevel } from './TabsLevel';
import type { Draw } from './useDescriptors';

interface NavigatorLevelProps {
  table: NavigatorTable;
  level: Level;
}

/** Draws a navigator with all that is open in it. Each screen keeps its own faults; those of headers and tab bars end here. */
export function NavigatorLevel({ table, level }: NavigatorLevelProps) {
  const { course } = useContext(DrawingContext);
  return (
    <TLErrorBoundary resetKey={level} onBack={() => course.dispatch({ type: BACK })}>
      <OpenRoutes table={table} level={level} />
    </TLErrorBoundary>
  );
}

function OpenRoutes({ table, level }: NavigatorLevelProps) {
  if (table.kind === 'stack') return <StackLevel table={table} level={level} draw={draw} />;
  if (table.kind === 'tabs') return <TabsLevel table={table} level={level} draw={draw} />;

  const [child] = level.routes;
  const entry = table.routes.find(({ name }) => name === child?.routeName);
  if (!child || !entry) return null;
  return (
    <LevelContext value={{ front: child.id, visible: [child.id] }}>
      {draw(entry, child)}
    </LevelContext>
  );
}

const draw: Draw = (entry, route) => (
  <Scene key={route.id} entry={entry} route={route}>
    {entry.navigator && isNavigator(route) && (
      <NavigatorLevel table={entry.navigator} level={route} />
    )}
  </Scene>
);
