import type { ReactNode } from 'react';

export interface CameraPreviewProps {
  /** For every picture in which a QR code is read: the same code comes many times. */
  onCode: (text: string) => void;
  /** Takes the preview's place when the app may not use the camera. */
  refused: ReactNode;
}
