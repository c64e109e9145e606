import { startService } from './startService';

try {
  const { url, storesUrl } = await startService({ port: 4567, storesPort: 3000 });
  console.log(`Local service at ${url}, store directory at ${storesUrl}`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
