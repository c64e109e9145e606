import { afterAll, beforeEach } from 'vitest';
import { phonePart } from '../app/platform/phonePart';
import { startService } from '../server/startService';

/** A service that only this test file's app calls. Each test finds its data as they were at the start. */
export async function startOwnService() {
  const service = await startService();
  const { build } = phonePart('host');
  build.set({ ...build.get(), service: service.url, stores: service.storesUrl });
  beforeEach(async () => void (await service.reset()));
  afterAll(service.stop);
  return service;
}
