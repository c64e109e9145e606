/*
 * Asks for the camera when first drawn, then shows the back camera and passes on the QR codes it
 * reads. Until there is an answer it draws nothing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Camera, useCameraDevice, useCodeScanner } from 'react-native-vision-camera';
import type { CameraPreviewProps } from './CameraPreviewProps';
import { phoneWillAsk } from './ownQuestion';

/** Phones only: `CameraPreview` loads it. */
export default function BackCamera({ onCode, refused }: CameraPreviewProps) {
  // Undefined until the person has answered, so that `refused` doesn't flash up while the question
  // is still open.
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const device = useCameraDevice('back');
  const codeScanner = useCodeScanner({
    codeTypes: ['qr'],
    onCodeScanned(codes) {
      // One picture can hold several codes; those without a readable value are skipped.
      for (const { value } of codes) if (value) onCode(value);
    },
  });

  useEffect(() => {
    phoneWillAsk();
    Camera.requestCameraPermission().then(
      (answer) => setIsAllowed(answer === 'granted'),
      () => setIsAllowed(false),
    );
  }, []);

  if (isAllowed === false) return refused;
  // A phone without a back camera also ends here, with nothing drawn rather than `refused`.
  if (!isAllowed || !device) return null;
  return (
    <Camera
      isActive
      audio={false}
      device={device}
      codeScanner={codeScanner}
      style={StyleSheet.absoluteFill}
    />
  );
}
