import { nativeModule, onNativeEvent } from './nativeModule';

/** A link that the attribution service followed for us. */
export interface AttributionEvent {
  error: string | null;
  params: Record<string, unknown> | null;
}

const name = 'AttributionHelper';

export const onAttribution = (listener: (event: AttributionEvent) => void): (() => void) =>
  onNativeEvent(name, 'AttributionLink', listener);

/** Goes along with every request to the attribution service. */
export const setAttributionMetadata = (key: string, value: string) =>
  nativeModule<{ setRequestMetadata(key: string, value: string): void }>(name).setRequestMetadata(
    key,
    value,
  );
