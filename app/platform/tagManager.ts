import { nativeModule } from './nativeModule';

interface TagManagerConfiguration {
  account: string;
  profile: string;
  environment: 'dev' | 'prod';
  dataSource: string;
  dispatchers: string[];
  collectors: string[];
  visitorServiceEnabled: boolean;
  logLevel: 'dev' | 'prod';
}

/** Hands events to the services that marketing has chosen. Nothing waits for it. */
export interface TagManager {
  initialize(configuration: TagManagerConfiguration): void;
  track(event: string, dataLayer: object): void;
}

export const tagManager = nativeModule<TagManager>('TagManagerHelper');
