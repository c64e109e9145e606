import { nativeModule } from './nativeModule';

export type CapturedDocument = 'PASSPORT' | 'DRIVING_LICENCE';

export interface CaptureConfiguration {
  sdkToken: string;
  flowSteps: {
    welcome: boolean;
    captureDocument: { docType: CapturedDocument; countryCode: string };
  };
}

/** The vendor's own screens for photographing a document. The pictures go to the vendor, never to the app. */
export interface DocumentCapture {
  /** Rejects when the consumer cancels, or the configuration is refused. */
  start(configuration: CaptureConfiguration): Promise<unknown>;
}

export const documentCapture = nativeModule<DocumentCapture>('OnfidoSdk');
