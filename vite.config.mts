import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { startFileOf } from './scripts/startFileOf.ts';
import { patience } from './tests/patience.ts';

// x.web.ts beside x.ts wins, in our code and in packages.
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];

/** In the browser, too, a swipe takes a screen along: the library leaves that to phones. */
const swipes: Plugin = {
  name: 'swipes',
  enforce: 'pre',
  resolveId(id, importer) {
    return id === '../GestureHandler' ? this.resolve('../GestureHandlerNative', importer) : null;
  },
};

/** The phone's owner sets how large all texts are, which the toolkit heeds on phones only. */
const textSizes: Plugin = {
  name: 'text-sizes',
  transform(code, id) {
    const [, file] = /react-native-web\/dist\/exports\/(.*)\.js/.exec(id) ?? [];
    const { from, to } = textSizeEdits[file ?? ''] ?? {};
    if (!from || !to) return null;
    if (!code.includes(from)) throw new Error(`The toolkit's ${file} has changed.`);
    const source = JSON.stringify(
      fileURLToPath(new URL('phone/frame/textSize.ts', import.meta.url)),
    );
    return {
      code: `import { enlarged, textSizeOf } from ${source};${code.replace(from, to)}`,
      map: null,
    };
  },
};
const ownTextSize = { from: 'props.style,', to: 'props.style, textSizeOf(props),' };
const textSizeEdits: Record<string, { from: string; to: string }> = {
  'StyleSheet/compiler/createReactDOMStyle': {
    from: 'return resolvedStyle;',
    to: 'return enlarged(resolvedStyle);',
  },
  'Text/index': ownTextSize,
  'TextInput/index': ownTextSize,
};

/**
 * The navigation views ask for this library by `require`. For that the build would wrap it in a function, and with it
 * all of the toolkit: slower to start, and with everything that nobody uses.
 */
const importedScreens: Plugin = {
  name: 'imported-screens',
  apply: 'build',
  transform(code, id) {
    const required = "require('react-native-screens')";
    if (!id.includes('@react-navigation') || !code.includes(required)) return null;
    const own = code.replace(required, 'importedScreens');
    return { code: `import * as importedScreens from 'react-native-screens';${own}`, map: null };
  },
};

/** The gesture library brings its former way of reading touches along, for those who switch back to it. */
const currentGestures: Plugin = {
  name: 'current-gestures',
  apply: 'build',
  transform(code, id) {
    if (!id.endsWith('RNGestureHandlerModule.web.js')) return null;
    return { code: code.replaceAll('isNewWebImplementationEnabled()', 'true'), map: null };
  },
};

/** The toolkit would compile each style as it is named. Of the app's hundreds the first screen draws with few. */
const drawnStyles: Plugin = {
  name: 'drawn-styles',
  apply: 'build',
  transform(code, id) {
    if (!id.endsWith('react-native-web/dist/exports/StyleSheet/index.js')) return null;
    let edited = code;
    for (const [from, to] of drawnStyleEdits) {
      if (!code.includes(from)) throw new Error('The toolkit’s StyleSheet has changed.');
      edited = edited.replace(from, to);
    }
    return { code: edited, map: null };
  },
};

const drawnStyleEdits = [
  ['= compileAndInsertAtomic(styleObj);', '= () => compileAndInsertAtomic(styleObj);'],
  [
    'var compiledStyle = staticStyleMap.get(style);',
    `$& if (typeof compiledStyle === 'function') {
      compiledStyle = compiledStyle();
      staticStyleMap.set(style, compiledStyle);
    }`,
  ],
] as const;

/** Started last, it would run on alone for minutes. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    const isLong = ({ moduleId }: TestSpecification) => moduleId.endsWith('/everyRoute.test.ts');
    const sorted = await super.sort(files);
    return [...sorted.filter(isLong), ...sorted.filter((file) => !isLong(file))];
  }
}

export default defineConfig(({ mode }) => ({
  plugins: [react(), swipes, textSizes, importedScreens, currentGestures, drawnStyles],
  resolve: {
    extensions,
    mainFields: ['browser', 'module', 'main'], // Vitest would take the CommonJS builds
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      // They differ in old browsers alone. The test for these throws, which makes a browser read the whole start file twice.
      { find: './_getTag', replacement: 'lodash/_baseGetTag' },
    ],
  },
  environments: { ssr: { resolve: { mainFields: ['browser', 'module', 'main'] } } },
  define: {
    __DEV__: JSON.stringify(mode !== 'production'),
    global: 'globalThis',
    'process.env.TEST_DEV_PASSWORD': JSON.stringify(process.env.TEST_DEV_PASSWORD ?? ''),
  },
  optimizeDeps: { rolldownOptions: { plugins: [swipes, textSizes], resolve: { extensions } } },
  build: {
    outDir: 'dist/web',
    chunkSizeWarningLimit: 5000,
    rolldownOptions: {
      input: ['index.html', 'app.html'],
      checks: { moduleLevelDirective: false },
      // Lists of everything, an icon's or a library's, bring only what is used, each with whoever uses it.
      treeshake: {
        moduleSideEffects: [
          { test: /\/app\/icons\/|react-native-(svg|gesture-handler)/, sideEffects: false },
        ],
      },
      // What the first screen needs comes in the files of the two pages and in those of the libraries.
      output: {
        // The first screen runs most of the libraries: the browser compiles them whole, beside the rest of the start.
        postBanner: ({ name }) =>
          name.startsWith('start-libraries') ? '//# allFunctionsCalledOnLoad' : '',
        codeSplitting: {
          groups: [
            { name: startFileOf, debugName: 'start', includeDependenciesRecursively: false },
          ],
        },
      },
    },
  },
  preview: { host: '127.0.0.1', port: 0 }, // any that is free
  test: {
    isolate: false, // 3 times as fast; only safe together with fresh.ts
    setupFiles: ['tests/fresh.ts', 'tests/phone.ts', 'tests/french.ts'],
    maxWorkers: Math.min(4, availableParallelism()),
    sequence: { sequencer: LongestFirst },
    expect: { poll: { timeout: patience } },
    hookTimeout: 2 * patience,
    testTimeout: 10 * patience, // a test that hangs fails where it waits
    onConsoleLog: (text) => !text.includes('pointerEvents is deprecated'),
    reporters: ['dot', './tests/ClosingLine.ts'],
    server: { deps: { inline: [/react-native/, /@react-navigation/] } },
    projects: [
      {
        extends: true,
        test: { name: 'unit', include: ['{app,server,phone}/**/*.test.ts'] },
      },
      {
        extends: true,
        test: {
          name: 'screens',
          environment: 'jsdom',
          setupFiles: ['tests/screens.ts'],
          include: ['app/**/*.test.tsx'],
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          include: ['journeys/**/*.test.ts'],
          globalSetup: ['journeys/serve.ts'],
          retry: 1, // a busy machine may let a browser miss a moment; a fault fails twice
          // Browsers slow each other down: three at a time at most, after all other tests.
          maxWorkers: Math.max(1, Math.min(3, availableParallelism() >> 1)),
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
}));
