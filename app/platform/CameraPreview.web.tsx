/*
 * Plays the back camera in the browser. The code that is held up in the `qrCamera` part is drawn
 * as a slightly tilted QR picture and reported again and again, as a real scanner would do it.
 */
import { create } from 'qrcode';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';
import type { CameraPreviewProps } from './CameraPreviewProps';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

/** Long enough for a person to see the code in the viewfinder. */
const READS_EVERY = 600;

const onHeldUp = (listener: () => void) =>
  untilRestart(phonePart('qrCamera').heldUp.subscribe(listener));

export function CameraPreview({ onCode }: CameraPreviewProps) {
  const camera = phonePart('qrCamera');
  const code = useSyncExternalStore(onHeldUp, camera.heldUp.get);
  // Lets the timer call the newest `onCode` without starting anew at every drawing.
  const report = useEffectEvent(onCode);

  useEffect(() => {
    camera.isOpen.set(true);
    return () => camera.isOpen.set(false);
  }, [camera]);

  // Each new code starts its own timer, so it is first reported after 600 ms, and not at all if it
  // is taken away sooner.
  useEffect(() => {
    if (!code) return;
    const timer = setInterval(() => {
      // Three reports in a row, because a camera reads the same code in many pictures: owners must
      // cope with repeats.
      for (let picture = 0; picture < 3; picture++) report(code);
    }, READS_EVERY);
    return () => clearInterval(timer);
  }, [code]);

  return (
    <View testID="cameraPreview" style={[StyleSheet.absoluteFill, counter]}>
      {code && <QrCode text={code} />}
    </View>
  );
}

function QrCode({ text }: { text: string }) {
  const { size, data } = create(text).modules;
  // The modules come as one flat list, row by row. With a size of 21, a dark module at 23 lies in
  // column 2 of row 1 and becomes "M2 1h1v1h-1z", a unit square.
  const squares = [...data].map((isDark, at) =>
    isDark ? `M${at % size} ${Math.floor(at / size)}h1v1h-1z` : '',
  );
  // Leaves a white margin of three modules on each side: a size of 21 gives a view box 27 wide.
  return (
    <Svg width={190} height={190} viewBox={`-3 -3 ${size + 6} ${size + 6}`} style={tilted}>
      <Rect x={-3} y={-3} width={size + 6} height={size + 6} rx={1.5} fill="white" />
      <Path d={squares.join('')} />
    </Svg>
  );
}

const counter = {
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#3d3833',
} as const;
const tilted = { transform: [{ rotate: '-4deg' }] };
