import type { CameraRationale } from './cameraPermission';
import { device } from './device';
import { phonePart } from './phonePart';

export const requestCamera = async ({ title, message }: CameraRationale): Promise<boolean> =>
  device.platform === 'ios' || phonePart('cameraPermission').ask(title, message);
