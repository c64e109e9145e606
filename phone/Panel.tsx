import { cell } from './cell';
import { type Section, tabs } from './Section';
import { useCell } from './useCell';

type Tab = keyof typeof tabs;

const files = import.meta.glob<{ section: Section }>('./panel/*.tsx', { eager: true });
const sections = Object.values(files)
  .map(({ section }) => section)
  .sort((a, b) => a.place - b.place);

/** Which sections a person folded open or shut. */
const folds = cell<Readonly<Record<string, boolean>>>({}, 'panel.folds');

const chosenTab = cell<Tab>('service', 'panel.tab');

export const Panel = () => (
  <>
    <section className="column" aria-label="Control panel">
      <div className="panel-top">
        <div className="waiting" aria-live="polite">
          {sections.map(({ title, Waiting }) => Waiting && <Waiting key={title} />)}
        </div>
        <Tabs />
      </div>
      <OpenTab />
    </section>
    <section className="column" aria-label="What happens">
      <Sections tab="reports" />
    </section>
  </>
);

function Tabs() {
  const chosen = useCell(chosenTab);
  return (
    <div className="tabs" role="tablist">
      {(Object.keys(tabs) as Tab[]).map((tab) => (
        <button
          type="button"
          role="tab"
          key={tab}
          aria-selected={tab === chosen}
          onClick={() => chosenTab.set(tab)}
        >
          {tabs[tab]}
        </button>
      ))}
    </div>
  );
}

const OpenTab = () => <Sections tab={useCell(chosenTab)} />;

const Sections = ({ tab }: { tab: Section['tab'] }) =>
  sections.map((section) => section.tab === tab && <Fold key={section.title} section={section} />);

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
