/*
 * Plays a drawn animation with lottie-web in a div that fills its parent, and starts a new player
 * whenever the data or the way of playing changes.
 */
import { useEffect, useRef } from 'react';
import type { AnimationProps } from './Animation';

/** The player is large and comes with the first animation. */
export function Animation({ data, plays = 'always' }: AnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let stop = () => {};
    let isShown = true;
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      // The import may finish after the effect has been cleaned up; a player started then would
      // never be destroyed.
      if (!box.current || !isShown) return;
      const animation = player.loadAnimation({
        container: box.current,
        animationData: data,
        loop: plays === 'always',
        autoplay: plays !== 'notYet',
      });
      stop = () => animation.destroy();
    });
    return () => {
      isShown = false;
      stop();
    };
  }, [data, plays]);
  return <div ref={box} style={{ position: 'absolute', inset: 0 }} />;
}
