import { useEffect, useRef } from 'react';
import type { AnimationData } from './Animation';

/** The player is large and comes with the first animation. */
export function Animation({ data }: { data: AnimationData }) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let stop = () => {};
    let isShown = true;
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (!box.current || !isShown) return;
      const animation = player.loadAnimation({ container: box.current, animationData: data });
      stop = () => animation.destroy();
    });
    return () => {
      isShown = false;
      stop();
    };
  }, [data]);
  return <div ref={box} style={{ position: 'absolute', inset: 0 }} />;
}
