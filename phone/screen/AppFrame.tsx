import { useEffect, useRef } from 'react';
import { isRunning, program, starts } from '../parts/appState';
import { useCell } from '../useCell';
import { useDevice } from '../useDevice';

export const AppFrame = () => useCell(isRunning) && <Frame />;

/** The app in a document of its own, whose window has the size of the phone's. */
function Frame() {
  const frame = useRef<HTMLIFrameElement>(null);
  const { width, height } = useDevice();
  const start = useCell(starts);
  const loaded = useRef(start);

  useEffect(() => {
    if (loaded.current === start) return;
    loaded.current = start;
    frame.current?.contentWindow?.location.reload();
  }, [start]);

  return (
    <iframe
      ref={frame}
      title="App"
      name="app"
      src={useCell(program)}
      width={width}
      height={height}
    />
  );
}
