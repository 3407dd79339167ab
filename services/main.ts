import { startServices } from './server';

const DEFAULT_PORT = 4100;

async function main() {
  const port = Number(process.env.SERVICES_PORT || DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 1 || port > 65_535) {
    throw new Error(`SERVICES_PORT is no port: ${process.env.SERVICES_PORT}`);
  }
  const { url } = await startServices({ port, publicUrl: process.env.SERVICES_PUBLIC_URL || undefined });
  console.log(`Local services at ${url}`);
}

main().catch((error: NodeJS.ErrnoException) => {
  // The client keeps the address of its first start, so another port would only look as if it worked.
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `${error.message}. End the other program, or set SERVICES_PORT.` : error.message);
  process.exit(1);
});
