import { relative } from 'node:path';

interface Module {
  importers: string[];
  dynamicImporters: string[];
}
interface Graph {
  getModuleInfo(id: string): Module | null;
}

/** Libraries lie apart from our own code: a browser reads several files at a time. The phone's frame goes before them. */
const isFirst = (id: string) =>
  id.includes('/node_modules/') || id.endsWith('/phone/frame/frame.ts');

/** Names a module's file after the pages that can't start without it; null for one that comes later. */
export function startFileOf(id: string, graph: Graph) {
  if (id.includes('.html')) return null;
  const users = usersOver(id, graph, ({ importers }) => importers);
  const starting = pagesAmong(users);
  if (!starting.length) return null;
  // A page that takes a module later must not get the other page's start along with it.
  const later = pagesAmong(
    usersOver(id, graph, (module) => [...module.importers, ...module.dynamicImporters]),
  );
  return [
    'start',
    ...(users.some(isFirst) ? ['libraries'] : []),
    ...starting,
    ...(later.length > starting.length ? ['shared'] : []),
  ].join('-');
}

/** The module, and all that can't do without it. */
function usersOver(id: string, graph: Graph, usersOf: (module: Module) => string[]) {
  const users = new Set([id]);
  for (const user of users) {
    const module = graph.getModuleInfo(user);
    for (const next of module ? usersOf(module) : []) users.add(next);
  }
  return [...users];
}

const pagesAmong = (modules: string[]) =>
  modules
    .filter((id) => id.endsWith('.html'))
    .map((page) => relative('.', page).replace(/\.html$|\//g, ''))
    .sort();
