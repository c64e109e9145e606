import type { Exhibit } from './exhibit';

interface Entry {
  name: string;
  folder: string;
  load: () => Promise<Exhibit>;
}

const files = import.meta.glob<{ exhibit: Exhibit }>('../../**/*.gallery.tsx');

/** Every component that has a gallery file beside it. Each is loaded when it is opened. */
export const exhibits: readonly Entry[] = Object.entries(files).map(([path, importFile]) => {
  const [name = '', folder = ''] = path.replace('.gallery.tsx', '').split('/').reverse();
  let loading: Promise<Exhibit> | undefined;
  return {
    name,
    folder,
    load() {
      loading ??= importFile().then(({ exhibit }) => exhibit);
      return loading;
    },
  };
});

export const folders = [...new Set(exhibits.map(({ folder }) => folder))];
