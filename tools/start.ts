// The application with its local services, for the developer's machine.
import { createServer } from 'vite';
import { startServices } from '../services/server';
import { readSettings } from './given-settings';

const SERVICES_PORT = Number(process.env.SERVICES_PORT ?? 4100);
const PORT = Number(process.env.PORT ?? 5173);

async function main() {
  const services = await startServices({ port: SERVICES_PORT });
  process.env.APP_SETTINGS = JSON.stringify(readSettings(services.url));
  const server = await createServer({ server: { port: PORT, strictPort: true } });
  await server.listen();
  server.printUrls();
  console.log(`  ➜  Local services: ${services.url}`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
