import type { rootStack } from './rootStack';

/** Every row of a table and of the tables inside it. */
type RowsOf<Table> = Table extends { routes: readonly (infer Row)[] }
  ? Row | (Row extends { navigator: infer Inner } ? RowsOf<Inner> : never)
  : never;

type Row = RowsOf<typeof rootStack>;

declare global {
  interface RouteTable {
    name: Row['name'];
    withInputs: Extract<Row, { hasParamInputs: true }>['name'];
  }
}
