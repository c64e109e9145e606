/*
 * Walks the app's whole route tree and turns its distinct names into headerless routes beside the
 * gallery's own two, so that the gallery answers to the app's route names.
 */
import type { NavigatorTable, StackTable } from '../../base/navigation/table';
import { noBackTitle, noHeader, pushed, sheet } from '../../shell/navigation/routes/presentations';
import { rootStack } from '../../shell/navigation/routes/rootStack';
import { headerConfig } from '../header/header';

/**
 * A navigator's name comes before those inside it, and duplicates stay in, which is why the caller
 * uses a Set.
 */
const namesIn = ({ routes }: NavigatorTable): string[] =>
  routes.flatMap(({ name, navigator }) => [name, ...(navigator ? namesIn(navigator) : [])]);

/** The gallery's own pages. Where a component leads to another route, a plain page stands for it. */
export const routes: StackTable = {
  kind: 'stack',
  defaults: pushed,
  routes: [
    { name: 'gallery', options: noHeader },
    {
      name: 'exhibit',
      hasParamInputs: true,
      // `noBackTitle` is spread last, so it wins over what `headerConfig` sets.
      options: (navigation) => ({ ...headerConfig(navigation), ...noBackTitle }),
    },
    { name: 'exhibitSheet', hasParamInputs: true, options: { ...noHeader, ...sheet } },
    ...[...new Set(namesIn(rootStack))].map((name) => ({ name, options: noHeader })),
  ],
};
