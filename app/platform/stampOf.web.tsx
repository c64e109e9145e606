import { type ReactElement, useEffect } from 'react';
import { createRoot } from 'react-dom/client';

/** Sharp on every screen. */
const DENSITY = 3;
let stamps = 0;

/**
 * The browser clips and layers each vector drawing by itself, in every frame in which anything on the page changes.
 * So the icon is drawn once, and its copies are empty boxes with that picture as their background.
 */
export function stampOf(icon: ReactElement, size: number): ReactElement {
  const name = `stamp-${++stamps}`;
  let isCut = false;

  function cut() {
    // Tests without a browser have nothing to draw on.
    if (isCut || typeof Path2D === 'undefined') return;
    isCut = true;
    const rules = document.head.appendChild(document.createElement('style'));
    rules.append(`.${name}{display:block;width:${size}px;height:${size}px}`);
    pictureOf(icon, size * DENSITY).then((picture) =>
      rules.append(`.${name}{background:url(${picture}) 0 0/100%}`),
    );
  }

  return <Stamp name={name} cut={cut} />;
}

function Stamp({ name, cut }: { name: string; cut: () => void }) {
  useEffect(cut, [cut]);
  return <span className={name} />;
}

async function pictureOf(icon: ReactElement, side: number) {
  const root = createRoot(document.createElement('div'));
  const holder = await new Promise<Element | null>((ref) =>
    root.render(<div ref={ref}>{icon}</div>),
  );
  const drawing = holder?.querySelector('svg');
  if (!drawing) throw new Error('A stamp needs a vector icon.');
  for (const edge of ['width', 'height']) drawing.setAttribute(edge, String(side));
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(drawing))}`;
  root.unmount();
  await new Promise((resolve) => image.addEventListener('load', resolve));
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  return canvas.toDataURL();
}
