/*
 * Starts the local service, and exits with code 1 when that fails.
 */
import { startService } from './startService';

try {
  await startService({ port: 4567, storesPort: 3000 });
  console.log('The local service is ready.');
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
