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
  console.log(
    'Sign up with any address, and its login code appears here. Or open it as one of these:',
  );
  for (const { email, note } of sandbox.people) {
    console.log(`  ${`${sandbox.url}/?as=${email}`.padEnd(50)} ${note}`);
  }
  console.log('');
}

main().catch((error: NodeJS.ErrnoException) => {
  const isPort = error.code === 'ERR_SOCKET_BAD_PORT' || error.syscall === 'listen';
  console.error(
    isPort ? `The port ${process.env.PORT} can’t be used: name a free one in PORT.` : error,
  );
  process.exit(1);
});
