// The application with its local services, for the developer's machine.
import { styleText } from 'node:util';
import { createServer } from 'vite';
import { startServices } from '../services/server';
import { readSettings } from './given-settings';

const SERVICES_PORT = Number(process.env.SERVICES_PORT ?? 4100);
const PORT = Number(process.env.PORT ?? 5173);

async function main() {
  const services = await startServices({ port: SERVICES_PORT });
  process.env.APP_SETTINGS = JSON.stringify(readSettings(services.url));
  // Other machines need HTTPS. Without a host Vite would advise an option to let them in.
  const server = await createServer({ server: { port: PORT, strictPort: true, host: 'localhost' } });
  await server.listen();
  server.printUrls();
  const arrow = styleText('green', '➜');
  console.log(`  ${arrow}  ${styleText('bold', 'Sign in')}: as ana@example.com. The code will appear here.`);
  console.log(`  ${arrow}  ${styleText('bold', 'Local services')}: ${services.url}\n`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
