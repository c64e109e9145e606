import { useEffect, useRef } from 'react';
import type { Camera } from './camera';

/** Coasts and streets come with the first map. */
export function Ground({ camera }: { camera: Camera }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    // Tests without a browser have nothing to draw on.
    if (typeof Path2D === 'undefined') return;
    let stop = () => {};
    let isShown = true;
    import('./drawGround').then(({ drawGround }) => {
      const pen = canvas.current?.getContext('2d');
      if (!pen || !isShown) return;
      const draw = () => drawGround(pen, camera.sight());
      draw();
      stop = camera.onMove(draw);
    });
    return () => {
      isShown = false;
      stop();
    };
  }, [camera]);
  return <canvas ref={canvas} style={{ position: 'absolute', width: '100%', height: '100%' }} />;
}
