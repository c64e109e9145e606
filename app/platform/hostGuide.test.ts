/*
 * Holds the host guide against the code: the modules that the adapters ask for, the versions of
 * the native libraries, and the React Native classes that those libraries import. All is read as
 * text, by paths relative to the project's root, so the dependencies must be installed.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const read = (file: string) => readFileSync(file, 'utf8');
const filesIn = (folder: string, kind: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => kind.test(file))
    .map((file) => join(folder, file));

const guide = read('docs/host.md');
const versions: Record<string, string> = JSON.parse(read('package.json')).dependencies;
/**
 * A dependency counts as native when its package has an `android` folder.
 */
const nativeLibraries = Object.keys(versions).filter(
  (name) => name !== 'react-native' && existsSync(`node_modules/${name}/android`),
);

test('the guide names every module that the adapters ask the host for', () => {
  // The pattern allows no dot before the extension, which leaves out tests and web versions:
  // `keystore.ts` is read, `keystore.web.ts` is not.
  const sources = filesIn('app/platform', /^[^.]+\.tsx?$/).map(read);
  // Finds a name given directly, as in `nativeModule<Host>('ErrorReporterHelper')`, or kept in a
  // `const name` first.
  const asked = sources.flatMap((source) =>
    [...source.matchAll(/(?:Module<.*?>\(|const name = )\s*'(\w+)'/gs)].map(([, name]) => name),
  );
  // Should the pattern stop matching, the next check would pass on an empty list; this one fails
  // instead.
  expect(asked.length).toBeGreaterThan(30);
  expect(asked.filter((name) => !guide.includes(`\`${name}\``))).toEqual([]);
});

test('each native library has the version that was read against our React Native', () => {
  expect(guide).toContain(`compile against React Native ${versions['react-native']} `);
  const rows = guide.matchAll(/^\| `([^`]+)` \| ([\d.]+) \|/gm);
  const known = Object.fromEntries([...rows].map(([, name, version]) => [name, version]));
  // Works both ways: a library without a row fails, and so does a row whose library is gone.
  expect(known).toEqual(Object.fromEntries(nativeLibraries.map((name) => [name, versions[name]])));
});

test('React Native has every class that the native libraries import', () => {
  const own = 'node_modules/react-native/ReactAndroid/src/main/java';
  const declared = new Set(
    filesIn(own, /\.(kt|java)$/).flatMap((file) => {
      const source = read(file);
      const folder = /^package ([\w.]+)/m.exec(source)?.[1];
      const names = source.matchAll(/\b(?:class|interface|object|typealias) (\w+)/g);
      return [...names].map(([, name]) => `${folder}.${name}`);
    }),
  );
  const isMissing = (imported: string) => !declared.has(imported);
  // Some are generated as the host is built.
  const imports =
    /^import (?:static )?(com\.facebook\.react\.(?!viewmanagers|R\b)[a-z\d.]*[A-Z]\w*)/gm;
  // An import is cut after its first capitalised name, so a nested class is looked up by the class
  // around it.
  const missing = nativeLibraries.flatMap((name) =>
    filesIn(`node_modules/${name}/android`, /\.(kt|java)$/).flatMap((file) =>
      [...read(file).matchAll(imports)].flatMap(([, imported = '']) =>
        isMissing(imported) ? `${file}: ${imported}` : [],
      ),
    ),
  );
  expect(missing).toEqual([]);
});
