import { cell } from './cell';
import type { Section } from './Section';
import { useCell } from './useCell';

const files = import.meta.glob<{ section: Section }>('./panel/*.tsx', { eager: true });
const sections = Object.values(files)
  .map(({ section }) => section)
  .sort((a, b) => a.place - b.place);

/** Which sections a person folded open or shut. */
const folds = cell<Readonly<Record<string, boolean>>>({}, 'panel.folds');

export const Panel = () => (
  <>
    <Column title="Control panel" name="settings" />
    <Column title="What happens" name="reports" />
  </>
);

const Column = ({ title, name }: { title: string; name: Section['column'] }) => (
  <section className="column" aria-label={title}>
    {sections.map(
      (section) => section.column === name && <Fold key={section.title} section={section} />,
    )}
  </section>
);

function Fold({ section: { title, Content, isOpen = false } }: { section: Section }) {
  const isShown = useCell(folds)[title] ?? isOpen;
  return (
    <details
      className="section"
      open={isShown}
      onToggle={({ currentTarget: { open } }) =>
        open !== isShown && folds.set({ ...folds.get(), [title]: open })
      }
    >
      <summary>
        <h2>{title}</h2>
      </summary>
      {isShown && (
        <div>
          <Content />
        </div>
      )}
    </details>
  );
}
