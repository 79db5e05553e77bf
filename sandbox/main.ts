import { startSandbox } from './server';

const TRIES = 20;
const wanted = Number(process.env.PORT ?? 8080);
const metroPort = Number(process.env.METRO_PORT ?? 0) || undefined;

async function start(port: number) {
  for (let next = port; ; next += 1) {
    try {
      return await startSandbox({
        port: next,
        metroPort,
        webBuild: process.env.WEB_BUILD ?? 'build/web',
        say: (line) => console.log(line),
      });
    } catch (error) {
      const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
      if (!taken || next - port >= TRIES) throw error;
    }
  }
}

async function main() {
  const sandbox = await start(wanted);
  console.log(`\nTavio runs at ${sandbox.url}\n`);
  console.log('Open it as one of the seeded people, or sign up with any other address:');
  for (const { email } of sandbox.people()) console.log(`  ${sandbox.url}/?as=${email}`);
  console.log('');
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
