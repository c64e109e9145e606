import { relative } from 'node:path';

interface Module {
  importers: string[];
  dynamicImporters: string[];
}
interface Graph {
  getModuleInfo(id: string): Module | null;
}

/** Names a module's file after the pages that can't start without it; null for one that comes later. */
export function startFileOf(id: string, graph: Graph) {
  if (id.includes('.html')) return null;
  const starting = pagesOver(id, graph, ({ importers }) => importers);
  if (!starting.length) return null;
  // A page that takes a module later must not get the other page's start along with it.
  const later = pagesOver(id, graph, (module) => [...module.importers, ...module.dynamicImporters]);
  return ['start', ...starting, ...(later.length > starting.length ? ['shared'] : [])].join('-');
}

function pagesOver(id: string, graph: Graph, usersOf: (module: Module) => string[]) {
  const users = new Set([id]);
  for (const user of users) {
    const module = graph.getModuleInfo(user);
    for (const next of module ? usersOf(module) : []) users.add(next);
  }
  return [...users]
    .filter((user) => user.endsWith('.html'))
    .map((page) => relative('.', page).replace(/\.html$|\//g, ''))
    .sort();
}
