// The app in a simulated phone on a local service. Ctrl-C ends both.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { installPackages } from './install.mjs';

const address = { host: '127.0.0.1', port: 8081 };
const ports = { 'The app': address.port, 'The local service': 4567, 'The store directory': 3000 };

/**
 * Binds the port for a moment. An error answers false; a successful listen is closed again before
 * true is given, so the port is free for its real user.
 */
const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, address.host, () => probe.close(() => resolve(true)));
  });

installPackages();
for (const [who, port] of Object.entries(ports)) {
  if (await isFree(port)) continue;
  console.error(`${who} needs port ${port}, which is in use.`);
  process.exit(1);
}

const service = spawn(
  'node_modules/.bin/tsx',
  ['watch', '--clear-screen=false', 'server/main.ts'],
  { stdio: ['ignore', 'inherit', 'inherit'], detached: true }, // Ctrl-C reaches it through end()
);
/**
 * The service is detached, so the terminal's Ctrl-C doesn't reach it and it has to be killed here.
 * If it exits by itself, this ends the app too.
 */
const end = () => {
  service.kill();
  process.exit(0);
};
process.on('SIGINT', end);
process.on('SIGTERM', end);
service.on('exit', end);

/**
 * Imported this late because a static import would be resolved before installPackages() has run.
 */
const { createServer: createApp } = await import('vite');
const app = await createApp({ server: { ...address, strictPort: true }, clearScreen: false });
await app.listen();
console.log(`\n  Tolvenar: http://${address.host}:${address.port}/\n`);
