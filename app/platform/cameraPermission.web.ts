/*
 * Answers from the simulated phone. As on a real iPhone, `hasCamera` is false there and
 * `requestCamera` true, both without a question.
 */
import type { CameraRationale } from './cameraPermission';
import { device } from './device';
import { phonePart } from './phonePart';

export const hasCamera = async (): Promise<boolean> =>
  device.platform === 'android' && phonePart('cameraPermission').answer.get() === 'allowed';

export const requestCamera = async ({ title, message }: CameraRationale): Promise<boolean> =>
  device.platform === 'ios' || phonePart('cameraPermission').ask(title, message);
