import { act } from '@testing-library/react';

interface Box {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

/** Tells a view where it stands, as the browser would: nothing has a size in these tests. */
export function layOut(element: Element, box: Box) {
  const { __reactLayoutHandler: onLayout } = element as Element & {
    __reactLayoutHandler?: (event: object) => void;
  };
  if (!onLayout) throw new Error('Nobody asks for the size of this view.');
  const layout = { x: 0, y: 0, width: 0, height: 0, ...box };
  act(() => onLayout({ nativeEvent: { layout, target: element } }));
}
