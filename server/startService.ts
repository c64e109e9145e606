import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { controlClient } from './controlClient';
import { createService } from './service';

/**
 * Starts a service with data of its own, reachable from this machine only. Port 0 takes a free one.
 * Consumer API and proxy answer at `url`, the store directory at `storesUrl`.
 */
export async function startService({ port = 0, storesPort = 0 } = {}) {
  const service = createService();
  const api = await listen(service, port);
  const stores = await listen(service, storesPort);
  const url = addressOf(api);
  return {
    url,
    storesUrl: addressOf(stores),
    ...controlClient(url),
    stop() {
      for (const server of [api, stores]) {
        server.close();
        server.closeAllConnections();
      }
    },
  };
}

async function listen({ fetch }: ReturnType<typeof createService>, port: number) {
  const server = createServer(getRequestListener(fetch, { overrideGlobalObjects: false }));
  // A browser repeats a call by itself when a connection that it used before is cut. Here it shall see the cut.
  server.maxRequestsPerSocket = 1;
  server.listen(port, '127.0.0.1');
  await once(server, 'listening').catch((error) => {
    throw error.code === 'EADDRINUSE'
      ? new Error(`Port ${port} is in use by another program.`)
      : error;
  });
  return server;
}

const addressOf = (server: Server) => `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
