import { lazy, Suspense } from 'react';
import type { CameraPreviewProps } from './CameraPreviewProps';

// The library asks for the phone's cameras as soon as it is loaded.
const BackCamera = lazy(() => import('./BackCamera'));

/** What the back camera sees, over the whole of its parent. On Android call `requestCamera` first. */
export const CameraPreview = (props: CameraPreviewProps) => (
  <Suspense>
    <BackCamera {...props} />
  </Suspense>
);
